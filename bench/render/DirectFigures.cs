/*
 * Draws thirty running figures and a ground straight through raylib, as a measure for an engine's
 * drawing. The constructor loads the shader, uploads both meshes and bakes one loop of the run
 * into sets of bone matrices. Draw then only picks a baked set for each figure and draws it twice,
 * as a body and as an outline. Raylib's window must be open before an object is made, since the
 * material, the shader and the meshes go to the graphics card.
 */
using System.Numerics;
using Engine;
using Raylib_cs;
using Material = Raylib_cs.Material;
using Mesh = Raylib_cs.Mesh;

/// <summary>The figures as a program without an engine would draw them: poses worked out beforehand, one call a mesh.</summary>
internal sealed unsafe class DirectFigures
{
    private const int Poses = 36;

    /// <summary>
    /// Blends the first two bones of a vertex, and a positive "line" then pushes it out along its
    /// normal, which swells the shape for the outline. The array limits a skeleton to 64 bones.
    /// </summary>
    private const string Vertex = """
        #version 330
        in vec3 vertexPosition;
        in vec3 vertexNormal;
        in vec4 vertexColor;
        in vec4 vertexBoneIds;
        in vec4 vertexBoneWeights;
        uniform mat4 mvp;
        uniform mat4 matModel;
        uniform mat4 boneMatrices[64];
        uniform float line;
        out vec4 tint;
        out float light;
        void main()
        {
            mat4 bone = boneMatrices[int(vertexBoneIds.x)] * vertexBoneWeights.x + boneMatrices[int(vertexBoneIds.y)] * vertexBoneWeights.y;
            vec3 normal = normalize(mat3(bone) * vertexNormal);
            gl_Position = mvp * vec4((bone * vec4(vertexPosition, 1.0)).xyz + normal * line, 1.0);
            tint = vertexColor;
            light = dot(normal, normalize(vec3(-0.4, 1.0, -0.5)));
        }
        """;

    /// <summary>
    /// Two steep ramps make light fall in bands: the first rises from light -0.05 to about 0.12,
    /// the second from 0.45 to 0.95. At light 0 only the first counts, 0.3 * 0.68 = 0.204. A
    /// positive "line" replaces all of it with one dark colour.
    /// </summary>
    private const string Fragment = """
        #version 330
        uniform sampler2D texture0;
        uniform vec4 colDiffuse;
        uniform float line;
        in vec4 tint;
        in float light;
        out vec4 pixel;
        void main()
        {
            float lit = clamp(light * 6.0 + 0.3, 0.0, 1.0) * 0.68 + clamp(light * 2.0 - 0.9, 0.0, 1.0) * 0.2;
            vec3 shaded = texture(texture0, vec2(0.0)).rgb * tint.rgb * colDiffuse.rgb * (vec3(0.45, 0.48, 0.55) + vec3(0.6, 0.58, 0.53) * lit);
            pixel = vec4(line > 0.0 ? vec3(0.12, 0.09, 0.14) : shaded, 1.0);
        }
        """;

    private readonly Func<int, Matrix4x4> place;
    /// <summary>
    /// By pose, then by bone, already transposed for raylib.
    /// </summary>
    private readonly Matrix4x4[][] poses = new Matrix4x4[Poses][];
    private readonly Material material = Raylib.LoadMaterialDefault();
    private readonly int line;
    private readonly Mesh figure;
    private readonly Mesh ground;

    public DirectFigures(Engine.Mesh mesh, Skeleton skeleton, AnimationController controller, Func<int, Matrix4x4> place)
    {
        this.place = place;
        var shader = Raylib.LoadShaderFromMemory(Vertex, Fragment);
        line = Raylib.GetShaderLocation(shader, "line");
        material.Shader = shader;
        figure = Upload(mesh);
        ground = Upload(Figure.CreateGround());
        // The ground goes through the same shader, so it needs a bone count too, though its
        // vertices all use bone 0.
        ground.BoneCount = figure.BoneCount = skeleton.Bones.Length;
        Bake(skeleton, controller);
    }

    public void Draw(int frame)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Raylib_cs.Color(48, 77, 120, 255));
        Raylib.BeginMode3D(new Camera3D(new Vector3(0, 3.5f, -8), new Vector3(0, 1.6f, 0), Vector3.UnitY, 45, CameraProjection.Perspective));
        for (var i = 0; i < 30; i++)
        {
            // Neighbours are five poses apart: at frame 0, figure 8 has pose 40 % 36 = 4. As 5 and
            // 36 share no factor, the thirty figures all differ. The array stays pinned while
            // raylib reads it through the pointer. The frame must not be negative.
            fixed (Matrix4x4* pose = poses[(frame + i * 5) % Poses])
            {
                // A copy of the struct, so the field never keeps a pointer to an array that is no
                // longer pinned.
                var posed = figure;
                posed.BoneMatrices = pose;
                Draw(posed, place(i), 0);
                // Culls front faces, so that of the swollen shape only the far side shows, as a
                // rim around the body.
                Rlgl.SetCullFace(0);
                Draw(posed, place(i), 0.02f);
                // Back to culling back faces, which the next body and the ground need.
                Rlgl.SetCullFace(1);
            }
        }
        // Identity matrices leave the ground's vertices where they are.
        var rest = new Matrix4x4[figure.BoneCount];
        Array.Fill(rest, Matrix4x4.Identity);
        fixed (Matrix4x4* pose = rest)
        {
            var posed = ground;
            posed.BoneMatrices = pose;
            Draw(posed, Matrix4x4.Identity, 0);
        }
        Raylib.EndMode3D();
        Raylib.EndDrawing();
    }

    private void Draw(Mesh mesh, Matrix4x4 at, float width)
    {
        // A uniform keeps its value between draws, so the width is set each time, also when it is
        // 0.
        Raylib.SetShaderValue(material.Shader, line, width, ShaderUniformDataType.Float);
        Raylib.DrawMesh(mesh, material, Matrix4x4.Transpose(at));
    }

    /// <summary>
    /// Plays the run on a model made only for this and stores the matrices, so that Draw has no
    /// animation to work out.
    /// </summary>
    private void Bake(Skeleton skeleton, AnimationController controller)
    {
        var model = new SceneObject("baked");
        var bones = skeleton.FindOrCreateNodes(model.Transform);
        var animator = model.AddComponent<Animator>();
        animator.Controller = controller;
        for (var i = 0; i < Poses; i++)
        {
            // Goes from 0 to 35/36 of the clip; the end is left out because it equals the start.
            // Advancing by 0 applies the pose without moving on in time.
            animator.Play("run", i / (float)Poses);
            animator.Advance(0);
            poses[i] = new Matrix4x4[bones.Length];
            for (var bone = 0; bone < bones.Length; bone++)
            {
                // Takes a vertex from the mesh's rest pose into the bone's space and from there to
                // where the bone now stands.
                poses[i][bone] = Matrix4x4.Transpose(skeleton.ToBone[bone] * bones[bone].ToWorld);
            }
        }
        EngineObject.DestroyNow(model);
    }

    private static Mesh Upload(Engine.Mesh from)
    {
        var mesh = new Mesh(from.Positions.Length, from.Indices.Length / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocColors();
        mesh.AllocIndices();
        from.Positions.CopyTo(mesh.VerticesAs<Vector3>());
        from.Normals.CopyTo(mesh.NormalsAs<Vector3>());
        from.Indices.CopyTo(mesh.IndicesAs<ushort>());
        var colors = mesh.ColorsAs<uint>();
        // Raylib keeps its mesh arrays in native memory, so these come from its own allocator:
        // four bytes of ids and four floats, or 16 bytes, of weights a vertex.
        mesh.BoneIds = (byte*)Raylib.MemAlloc((uint)(from.Positions.Length * 4));
        mesh.BoneWeights = (float*)Raylib.MemAlloc((uint)(from.Positions.Length * 16));
        for (var i = 0; i < from.Positions.Length; i++)
        {
            // A mesh without colours becomes white, and one without weights hangs on bone 0.
            colors[i] = from.Colors.Length == 0 ? uint.MaxValue : from.Colors[i];
            mesh.BoneIds[i * 4] = from.Weights.Length == 0 ? (byte)0 : from.Weights[i].Bone0;
            // Fills one of the four slots, so each vertex follows a single bone. MemAlloc returns
            // cleared memory, which leaves the other weights at 0.
            mesh.BoneWeights[i * 4] = 1;
        }
        Raylib.UploadMesh(ref mesh, false);
        return mesh;
    }
}
