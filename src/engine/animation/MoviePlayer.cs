/*
 * Plays one film at a time: Play replaces the static current showing, Step moves its time and
 * drops it once it is over, and Draw puts the picture for that time on the window. The nested
 * Showing owns the voice, the buffer and the decoded picture, and frees them in End. It is also
 * the Wait that Play hands out, so its IsOver lets a waiting routine go on.
 */
namespace Engine;

/// <summary>
/// Shows films over the whole window, stretched to fill it. A routine can yield what <see cref="Play"/> gives; the
/// player can't skip it.
/// </summary>
public static class MoviePlayer
{
    private static Showing? current;

    public static bool IsPlaying => current is not null;

    /// <summary>Plays a file of the packaged data. One that is missing or broken is over at once.</summary>
    public static Wait Play(string fileName, bool isMute = false)
    {
        // Ending the film before it also sets its IsOver, so a routine that waits for it isn't
        // left hanging.
        current?.End();
        current = new Showing(Open(fileName), isMute);
        return current;
    }

    internal static void Step(float seconds)
    {
        if (current is null)
        {
            return;
        }
        current.Step(seconds);
        if (current.IsOver)
        {
            current = null;
        }
    }

    internal static void Draw() => current?.Draw();

    internal static void Reset()
    {
        current?.End();
        current = null;
    }

    /// <summary>
    /// Reads the whole film into memory, so the file is closed again before playing starts. Null
    /// stands for a film that can't be read, and its Showing is over from the start.
    /// </summary>
    private static Movie? Open(string fileName)
    {
        var path = Path.Combine(Application.PackagedDataPath, fileName);
        try
        {
            using var reader = new BinaryReader(File.OpenRead(path));
            return Movie.Read(reader);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or FormatException)
        {
            Log.Warning($"the film '{fileName}' can't be played: {e.Message}");
            return null;
        }
    }

    private sealed class Showing : Wait
    {
        private static readonly uint[] Indices = [0, 1, 2, 0, 2, 3];

        private readonly Movie? movie;
        private readonly Voice? voice;
        private readonly TriangleBuffer triangles = new();
        private readonly Material material = new(InterfaceShaders.Plain);
        private Texture? picture;
        /// <summary>
        /// No picture has this index, so the first Draw decodes one.
        /// </summary>
        private int shown = -1;
        private float time;
        private bool isOver;

        public Showing(Movie? movie, bool isMute)
        {
            this.movie = movie;
            isOver = movie is null;
            voice = !isMute && movie?.Sound is { } sound ? new Voice(sound, 1, false) : null;
            voice?.Start();
        }

        public override bool IsOver => isOver;

        public void Step(float seconds)
        {
            time += seconds;
            voice?.Step(seconds, false);
            if (!isOver && time >= movie!.Length)
            {
                End();
            }
        }

        public void End()
        {
            isOver = true;
            voice?.Dispose();
            triangles.Dispose();
            EngineObject.DestroyNow(picture);
        }

        public void Draw()
        {
            // Taken from the time and not from a count of draws, so slow frames skip pictures: 0.5
            // seconds at 24 a second is picture 12. The minimum keeps the index within the array
            // at the very end.
            var frame = Math.Min((int)(time * movie!.FrameRate), movie.Frames.Length - 1);
            if (frame != shown)
            {
                shown = frame;
                // The old picture goes before the new one is decoded, which leaves one texture at
                // a time.
                EngineObject.DestroyNow(picture);
                picture = Texture.FromFile(movie.Frames[frame], movie.Name);
            }
            triangles.Fill([Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0)], Indices);
            // Maps the corners from 0..1 to -1..1, the whole of clip space: 0 becomes -1 and 1
            // stays 1.
            Gpu.SetView(Matrix4x4.CreateScale(2, 2, 1) * Matrix4x4.CreateTranslation(-1, -1, 0), Vector3.Zero);
            if (Gpu.Use(material, 0, picture))
            {
                Gpu.SetObject(Matrix4x4.Identity);
                triangles.Draw(0, Indices.Length);
            }
        }

        private static FlatVertex Corner(float x, float y) => new(new Vector3(x, y, 0), new Vector2(x, y), uint.MaxValue);
    }
}
