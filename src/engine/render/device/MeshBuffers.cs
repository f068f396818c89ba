/*
 * Keeps a mesh's vertices and indices on the graphics device. The first Draw uploads them, as does
 * the first one after Gpu.Session has changed; Refresh overwrites the vertices in place. When the
 * object is collected, its finalizer queues it in CollectedAssets, whose Free later releases the
 * buffers on the drawing thread. An array of 0 means that nothing is held.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>A mesh on the graphics device.</summary>
internal sealed unsafe class MeshBuffers(Mesh mesh) : IDeviceMemory
{
    private uint array;
    private uint vertexBuffer;
    private uint indexBuffer;
    private int session;

    /// <summary>Only of meshes whose vertices move.</summary>
    private Vertex[]? moving;

    /// <summary>
    /// Upload repeats this layout as byte offsets: 0, 12, 20, 24, and 28 and 32 inside Weight. A
    /// change of fields has to be made there too.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Vertex
    {
        public Vector3 Position;
        public Vector2 Uv;
        public uint Color;
        public uint Normal;
        public BoneWeight Weight;
    }

    ~MeshBuffers()
    {
        if (array != 0)
        {
            // The queue keeps this object alive until Free has run.
            CollectedAssets.Add(this);
        }
    }

    /// <summary>Draws a part with the current material.</summary>
    public void Draw(SubMesh part)
    {
        if (array == 0 || session != Gpu.Session)
        {
            Upload();
        }
        // The vertex array brings its index buffer along, but no program: Gpu.Use has to come
        // first.
        Rlgl.EnableVertexArray(array);
        Gl.DrawElements(Gl.Triangles, part.IndexCount, Gl.UnsignedShort, part.FirstIndex * sizeof(ushort));
    }

    /// <summary>Takes over vertices that have moved.</summary>
    public void Refresh()
    {
        if (array == 0 || session != Gpu.Session)
        {
            // The next Draw uploads the current positions anyway.
            return;
        }
        // Kept for the next call to spare an allocation. The vertex count has to stay as it was at
        // the upload.
        moving ??= new Vertex[mesh.Positions.Length];
        Fill(moving);
        fixed (Vertex* data = moving)
        {
            Rlgl.UpdateVertexBuffer(vertexBuffer, data, mesh.Positions.Length * sizeof(Vertex), 0);
        }
    }

    public void Free()
    {
        // Numbers from an earlier session may name other objects by now, so they are only
        // forgotten.
        if (array != 0 && session == Gpu.Session)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            Rlgl.UnloadVertexBuffer(indexBuffer);
        }
        array = 0;
    }

    private void Upload()
    {
        session = Gpu.Session;
        array = Rlgl.LoadVertexArray();
        // Has to be bound first, since it records the attributes and the index buffer set below.
        Rlgl.EnableVertexArray(array);
        var vertices = new Vertex[mesh.Positions.Length];
        Fill(vertices);
        fixed (Vertex* data = vertices)
        {
            vertexBuffer = Rlgl.LoadVertexBuffer(data, mesh.Positions.Length * sizeof(Vertex), false);
        }
        Attribute(0, 3, Rlgl.FLOAT, false, 0);
        Attribute(1, 2, Rlgl.FLOAT, false, 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        Attribute(3, 4, Gl.SignedByte, true, 24);
        // Not normalized, so a byte of 7 arrives as 7.0; the next four are, so 255 arrives as 1.0.
        Attribute(4, 4, Rlgl.UNSIGNED_BYTE, false, 28);
        Attribute(5, 4, Rlgl.UNSIGNED_BYTE, true, 32);
        fixed (ushort* data = mesh.Indices)
        {
            indexBuffer = Rlgl.LoadVertexBufferElement(data, mesh.Indices.Length * sizeof(ushort), false);
        }
    }

    private void Fill(Vertex[] vertices)
    {
        // Uvs and Normals need an entry for each position. Colors and Weights may be empty: the
        // color is then white.
        for (var i = 0; i < vertices.Length; i++)
        {
            vertices[i] = new Vertex
            {
                Position = mesh.Positions[i],
                Uv = mesh.Uvs[i],
                Color = mesh.Colors.Length == 0 ? uint.MaxValue : mesh.Colors[i],
                Normal = Pack(mesh.Normals[i]),
                Weight = mesh.Weights.Length == 0 ? default : mesh.Weights[i],
            };
        }
    }

    private static uint Pack(Vector3 normal)
    {
        // Going through sbyte and byte keeps a negative sign out of the neighboring bytes: -1
        // becomes -127, then 0x81, so (0, -1, 0) packs to 0x8100.
        static uint Byte(float value) => (byte)(sbyte)MathF.Round(Math.Clamp(value, -1, 1) * 127);
        return Byte(normal.X) | Byte(normal.Y) << 8 | Byte(normal.Z) << 16;
    }

    private static void Attribute(uint index, int size, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, type, normalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
