using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>A compiled pass of a shader. It asks the device for its uniforms and fills them from material and globals.</summary>
internal sealed unsafe class ShaderProgram
{
    private const string ObjectToWorld = "objectToWorld";
    private const string BoneColumns = "boneColumns[0]";

    private const string Declarations = """
        uniform mat4 viewProjection;
        uniform vec4 cameraPosition;
        uniform vec4 _Time;

        """;

    private const string VertexDeclarations = Declarations + """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec3 normal;

        """;

    private const string Still = VertexDeclarations + """
        uniform mat4 objectToWorld;
        void place(out vec4 worldPosition, out vec3 worldNormal)
        {
            worldPosition = objectToWorld * vec4(position, 1.0);
            worldNormal = mat3(objectToWorld) * normal;
        }

        """;

    private const string Skinned = VertexDeclarations + """
        layout(location = 4) in vec4 bones;
        layout(location = 5) in vec4 weights;
        uniform vec4 boneColumns[192];
        void place(out vec4 worldPosition, out vec3 worldNormal)
        {
            ivec4 bone = ivec4(bones) * 3;
            vec2 share = weights.xy / (weights.x + weights.y); // of the two strongest bones; what is missing would pull towards the world's origin
            vec4 x = boneColumns[bone.x] * share.x + boneColumns[bone.y] * share.y;
            vec4 y = boneColumns[bone.x + 1] * share.x + boneColumns[bone.y + 1] * share.y;
            vec4 z = boneColumns[bone.x + 2] * share.x + boneColumns[bone.y + 2] * share.y;
            vec4 point = vec4(position, 1.0);
            worldPosition = vec4(dot(x, point), dot(y, point), dot(z, point), 1.0);
            worldNormal = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
        }

        """;

    private readonly uint program;
    private readonly Uniform[] uniforms;
    private readonly int objectToWorld = -1;
    private readonly int boneColumns = -1;
    private readonly Shader shader;
    private (Material? Material, Texture? Main, int Version, int Globals) applied;

    private ShaderProgram(Shader shader, uint program)
    {
        (this.shader, this.program) = (shader, program);
        uniforms = FindUniforms(program, ref objectToWorld, ref boneColumns);
    }

    private readonly record struct Uniform(int Location, int Id, uint Type, int Slot);

    public static ShaderProgram? Compile(Shader shader, ShaderPass pass, bool isSkinned)
    {
        var vertex = Compile((isSkinned ? Skinned : Still) + pass.Vertex, Gl.VertexShader);
        var fragment = Compile(Declarations + pass.Fragment, Gl.FragmentShader);
        var program = vertex == 0 || fragment == 0 ? 0 : Rlgl.LoadShaderProgram(vertex, fragment);
        if (program == 0)
        {
            Log.Error($"the shader '{shader.Name}' doesn't compile here");
            return null;
        }
        return new ShaderProgram(shader, program);
    }

    /// <summary>Makes this the current program, with the material's values. A main texture takes the place of the material's.</summary>
    public void Use(Material material, Texture? main, bool isCurrent)
    {
        var wanted = (material, main, material.Properties.Version, Gpu.Globals.Version);
        if (isCurrent && applied == wanted)
        {
            return;
        }
        Rlgl.EnableShader(program);
        applied = wanted;
        foreach (var uniform in uniforms)
        {
            Fill(uniform, material.Properties, main);
        }
    }

    public void SetObject(in Matrix4x4 toWorld)
    {
        fixed (Matrix4x4* m = &toWorld)
        {
            Gl.UniformMatrix4(objectToWorld, 1, 0, (float*)m);
        }
    }

    public void SetBones(ReadOnlySpan<Vector4> columns)
    {
        fixed (Vector4* first = columns)
        {
            Gl.Uniform4(boneColumns, columns.Length, (float*)first);
        }
    }

    private void Fill(Uniform uniform, PropertySet own, Texture? main)
    {
        var id = uniform.Id;
        if (uniform.Slot >= 0)
        {
            var texture = id == Gpu.MainTextureId && main is not null ? main : own.GetTexture(id) ?? Gpu.Globals.GetTexture(id);
            Rlgl.ActiveTextureSlot(uniform.Slot);
            Rlgl.EnableTexture((texture ? texture : Texture.White).Handle);
            Gl.Uniform1Int(uniform.Location, uniform.Slot);
            return;
        }
        if (uniform.Type == Gl.Matrix4)
        {
            if (own.TryGet(id, out Matrix4x4 matrix) || Gpu.Globals.TryGet(id, out matrix))
            {
                Gl.UniformMatrix4(uniform.Location, 1, 0, (float*)&matrix);
            }
            return;
        }
        if (!own.TryGet(id, out Vector4 value) && !Gpu.Globals.TryGet(id, out value))
        {
            value = shader.GetDefault(id);
        }
        SetVector(uniform, value);
    }

    private static void SetVector(Uniform uniform, Vector4 value)
    {
        switch (uniform.Type)
        {
            case Gl.Float:
                Gl.Uniform1(uniform.Location, value.X);
                break;
            case Gl.FloatVector2:
                Gl.Uniform2(uniform.Location, 1, (float*)&value);
                break;
            case Gl.FloatVector3:
                Gl.Uniform3(uniform.Location, 1, (float*)&value);
                break;
            case Gl.FloatVector4:
                Gl.Uniform4(uniform.Location, 1, (float*)&value);
                break;
            case Gl.Int:
                Gl.Uniform1Int(uniform.Location, (int)value.X);
                break;
        }
    }

    private static uint Compile(string code, int type)
    {
        var version = $"#version 330\n#define DETAIL {RenderQuality.Details[RenderQuality.Detail]}\n";
        fixed (byte* text = Encoding.ASCII.GetBytes(version + code + "\0"))
        {
            return Rlgl.CompileShader((sbyte*)text, type);
        }
    }

    private static Uniform[] FindUniforms(uint program, ref int objectToWorld, ref int boneColumns)
    {
        int count;
        Gl.GetProgram(program, Gl.ActiveUniforms, &count);
        var found = new List<Uniform>();
        var slots = 0;
        const int LongestName = 128;
        var name = stackalloc byte[LongestName];
        for (uint i = 0; i < count; i++)
        {
            int length, size;
            uint type;
            Gl.GetActiveUniform(program, i, LongestName, &length, &size, &type, name);
            var text = Encoding.ASCII.GetString(name, length);
            var location = Rlgl.GetLocationUniform(program, (sbyte*)name);
            if (text == ObjectToWorld)
            {
                objectToWorld = location;
            }
            else if (text == BoneColumns)
            {
                boneColumns = location;
            }
            else
            {
                found.Add(new Uniform(location, Shader.PropertyToId(text), type, type is Gl.Sampler2D or Gl.Sampler2DShadow ? slots++ : -1));
            }
        }
        return [.. found];
    }
}
