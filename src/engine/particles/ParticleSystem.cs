/*
 * Simulates a pool of short-lived particles on the CPU and draws them as quads that face the
 * camera. The base class drives it: enabling calls Begin, which empties the pool, and each update
 * after the delay calls Step, which moves the living, emits new ones through EmitAll, Emit and
 * Choose, and then measures the bounds. Draw only reads the pool and builds the quads afresh for
 * the current camera. Draw and Measure take positions through PlaceOf, because a carried particle
 * is kept in the space of its object.
 */
namespace Engine;

/// <summary>Where particles begin and where they fly to, seen from their object.</summary>
public enum ParticleShape
{
    /// <summary>From a round place forwards, within an angle.</summary>
    Cone,

    /// <summary>From within a ball to all sides.</summary>
    Sphere,

    /// <summary>From a circle that lies flat, outwards.</summary>
    Ring,

    /// <summary>From a round place that lies flat, upwards within an angle.</summary>
    Disc,
}

/// <summary>Sparks, smoke, embers: many small pictures that turn towards the camera.</summary>
public sealed class ParticleSystem : EffectPart
{
    /// <summary>How many start at once, and how many every second while it lasts.</summary>
    public int Burst;
    public float Rate;
    public int MaxParticles = 200;

    public ParticleShape Shape;

    /// <summary>Metres, and degrees to each side.</summary>
    public float Radius;
    public float Angle = 25;

    // From and to; each particle has its own value between them. Seconds, metres a second, metres, degrees, degrees a second.
    public Vector2 Life = new(0.5f, 1);
    public Vector2 StartSpeed = new(1, 2);
    public Vector2 StartSize = new(0.1f, 0.2f);
    public Vector2 StartTurn;
    public Vector2 Spin;

    /// <summary>How strongly the world's gravity pulls; below 0 they rise.</summary>
    public float Gravity;

    /// <summary>The share of speed that air takes in a second.</summary>
    public float Drag;

    /// <summary>Seconds of flight that a particle is drawn long; 0 leaves it as wide as high.</summary>
    public float Stretch;

    /// <summary>Goes where its object goes, instead of staying behind.</summary>
    public bool IsCarried;

    private static readonly Random Dice = new();

    private readonly TriangleBuffer triangles = new();
    /// <summary>
    /// Only the first count entries are living. Their order changes when one dies, so an index must
    /// not be kept from one step to the next.
    /// </summary>
    private Particle[] particles = [];
    private FlatVertex[] vertices = [];
    private int count;
    /// <summary>
    /// Bursts fired since Begin; 0 also tells IsAlive that the first is still to come.
    /// </summary>
    private int bursts;
    /// <summary>
    /// The fraction of a particle that Rate has left over, carried into the next step so that low
    /// rates still emit.
    /// </summary>
    private float owed;
    private Bounds bounds;

    private struct Particle
    {
        /// <summary>
        /// In the object's space if IsCarried, otherwise in the world; the same goes for Velocity.
        /// </summary>
        public Vector3 Position;
        public Vector3 Velocity;
        public float Age;
        public float Life;
        public float Size;
        /// <summary>
        /// In radians, and Spin in radians a second, though the public ranges are in degrees.
        /// </summary>
        public float Turn;
        public float Spin;
    }

    public int Count => count;

    /// <summary>
    /// Having fired no burst counts as alive, because Update calls Step only for a living part:
    /// without that, a system with a Burst alone would never start.
    /// </summary>
    public override bool IsAlive => count > 0 || Loops || bursts == 0 || (Rate > 0 && Age < Duration);

    public override Bounds Bounds => bounds;

    /// <summary>
    /// Runs at every enabling, so switching off and on drops the old particles and starts anew. The
    /// arrays stay allocated.
    /// </summary>
    protected override void Begin()
    {
        (count, bursts, owed) = (0, 0, 0);
        bounds = new Bounds(Transform.Position, Transform.Position);
    }

    protected override void Step(float seconds)
    {
        // Moving comes before emitting, so that new particles are first drawn at their starting
        // place with age 0.
        Move(seconds);
        // One burst for each round begun: with Duration 2 and Age 5 that is (int)2.5 + 1 = 3. The
        // loop catches up when a long frame skips a round.
        var rounds = Loops ? (int)(Age / Duration) + 1 : 1;
        for (; bursts < rounds; bursts++)
        {
            EmitAll(Burst);
        }
        if (Loops || Age < Duration)
        {
            // At Rate 10 and steps of 0.04 seconds, 0.4 is owed, then 0.8, then 1.2: one is
            // emitted and 0.2 stays. Whatever MaxParticles leaves no room for is dropped, not
            // owed.
            owed += Rate * seconds;
            EmitAll((int)owed);
            owed -= (int)owed;
        }
        Measure();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        triangles.Dispose();
    }

    internal override int PartCount => count > 0 ? 1 : 0;

    internal override void Draw(int part, Material material, int pass)
    {
        if (!Gpu.Use(material, pass) || Camera.Drawing is not { } camera)
        {
            return;
        }
        var (right, up, ahead) = (camera.Transform.Right, camera.Transform.Up, camera.Transform.Forward);
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            // Stays below 1, since Move removes a particle as soon as Age reaches Life.
            var share = particle.Age / particle.Life;
            var half = particle.Size * Growth.Evaluate(share) / 2;
            var (sin, cos) = MathF.SinCos(particle.Turn);
            var (across, along) = (right * cos - up * sin, right * sin + up * cos);
            var length = half;
            if (Stretch > 0 && particle.Velocity != Vector3.Zero)
            {
                var way = IsCarried ? Transform.TransformDirection(particle.Velocity) : particle.Velocity;
                // Only the part of the flight that runs across the view counts. A particle flying
                // straight along the view has none, so it keeps its length and takes the camera's
                // up.
                along = way - ahead * Vector3.Dot(way, ahead);
                // Half of the stretch, because length is measured from the middle: size 0.2, speed
                // 4 and Stretch 0.1 give 0.1 + 0.2 = 0.3, drawn 0.6 long.
                length += along.Length() * Stretch / 2;
                along = along == Vector3.Zero ? up : Vector3.Normalize(along);
                across = Vector3.Cross(along, ahead);
            }
            Put(i * 4, PlaceOf(particle), across * half, along * length, ColorAt(share).ToRgba32());
        }
        triangles.FillQuads(vertices.AsSpan(0, count * 4));
        // The corners are already in world space, so the object's own matrix must not be applied
        // again.
        Gpu.SetObject(Matrix4x4.Identity);
        triangles.Draw(0, count * 6);
    }

    /// <summary>
    /// Writes the four corners in order around the edge, with texture points to match; swapping two
    /// would fold the quad over itself.
    /// </summary>
    private void Put(int first, Vector3 middle, Vector3 across, Vector3 along, uint color)
    {
        vertices[first] = new FlatVertex(middle - across - along, new Vector2(0, 0), color);
        vertices[first + 1] = new FlatVertex(middle - across + along, new Vector2(0, 1), color);
        vertices[first + 2] = new FlatVertex(middle + across + along, new Vector2(1, 1), color);
        vertices[first + 3] = new FlatVertex(middle + across - along, new Vector2(1, 0), color);
    }

    private void Move(float seconds)
    {
        var fall = Physics.Gravity * (Gravity * Transform.WorldScale.Y * seconds);
        // Drag 0.5 over 0.1 seconds keeps 0.95 of the speed. The floor of 0 stops a long step from
        // turning the flight around.
        var kept = MathF.Max(0, 1 - Drag * seconds);
        // Backwards, because a dead particle is overwritten by the last living one: that one has
        // already been moved in this pass, so none is skipped or moved twice.
        for (var i = count - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = particles[--count];
                continue;
            }
            particle.Velocity = (particle.Velocity + fall) * kept;
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
        }
    }

    private void EmitAll(int wanted)
    {
        // The arrays grow but don't shrink, so MaxParticles can be raised while running and the
        // living are kept. If it is lowered below count, nothing is emitted until enough have
        // died.
        if (particles.Length < MaxParticles)
        {
            Array.Resize(ref particles, MaxParticles);
            Array.Resize(ref vertices, MaxParticles * 4);
        }
        for (; wanted > 0 && count < MaxParticles; wanted--)
        {
            Emit();
        }
    }

    private void Emit()
    {
        var scale = Transform.WorldScale.X;
        var (place, way) = Choose();
        var speed = Between(StartSpeed);
        // Life is at least 0.01 because Draw divides by it. A free particle gets the object's
        // scale in its speed here; a carried one doesn't, since PlaceOf takes its position through
        // the object's transform.
        particles[count++] = new Particle
        {
            Position = IsCarried ? place : Transform.TransformPoint(place),
            Velocity = IsCarried ? way * speed : Transform.TransformDirection(way) * (speed * scale),
            Life = MathF.Max(0.01f, Between(Life)),
            Size = Between(StartSize) * scale,
            Turn = float.DegreesToRadians(Between(StartTurn)),
            Spin = float.DegreesToRadians(Between(Spin)),
        };
    }

    /// <summary>
    /// Gives a place and a unit direction in the object's space. Both use the same random turn, so
    /// particles lean away from the middle.
    /// </summary>
    private (Vector3 Place, Vector3 Way) Choose()
    {
        var (sin, cos) = MathF.SinCos(Dice.NextSingle() * MathF.Tau);
        switch (Shape)
        {
            case ParticleShape.Sphere:
                // An even height from -1 to 1 with an even turn spreads points evenly over a
                // sphere; picking two angles would crowd the poles. Places lie on the surface, at
                // Radius.
                var height = Dice.NextSingle() * 2 - 1;
                var flat = MathF.Sqrt(1 - height * height);
                var outwards = new Vector3(cos * flat, height, sin * flat);
                return (outwards * Radius, outwards);
            case ParticleShape.Ring:
                return (new Vector3(cos, 0, sin) * Radius, new Vector3(cos, 0, sin));
            default:
                var (tiltSin, tiltCos) = MathF.SinCos(float.DegreesToRadians(Angle) * MathF.Sqrt(Dice.NextSingle()));
                // The root spreads places evenly by area: a quarter of the draws fall within half
                // the radius, which holds a quarter of the disc.
                var reach = Radius * MathF.Sqrt(Dice.NextSingle());
                return Shape == ParticleShape.Cone
                    ? (new Vector3(cos * reach, sin * reach, 0), new Vector3(cos * tiltSin, sin * tiltSin, tiltCos))
                    : (new Vector3(cos * reach, 0, sin * reach), new Vector3(cos * tiltSin, tiltCos, sin * tiltSin));
        }
    }

    private static float Between(Vector2 range) => float.Lerp(range.X, range.Y, Dice.NextSingle());

    private Vector3 PlaceOf(in Particle particle) => IsCarried ? Transform.TransformPoint(particle.Position) : particle.Position;

    private void Measure()
    {
        // With no particles left, the last bounds stay as they are.
        if (count == 0)
        {
            return;
        }
        var (low, high, widest) = (PlaceOf(particles[0]), PlaceOf(particles[0]), 0f);
        for (var i = 0; i < count; i++)
        {
            var place = PlaceOf(particles[i]);
            (low, high) = (Vector3.Min(low, place), Vector3.Max(high, place));
            // The whole Size rather than half, because the corner of a turned square lies about
            // 0.71 of its size from the middle.
            widest = MathF.Max(widest, particles[i].Size + particles[i].Velocity.Length() * Stretch);
        }
        bounds = new Bounds(low - new Vector3(widest), high + new Vector3(widest));
    }
}
