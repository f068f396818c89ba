using Raylib_cs;

namespace Engine;

/// <summary>The colour is multiplied by alpha in the shader; see <see cref="Color.ToRgba32"/>.</summary>
internal record struct FlatVertex(Vector3 Position, Vector2 Uv, uint Color);

/// <summary>Triangles that change often: interface elements and 2D effects.</summary>
internal sealed unsafe class TriangleBuffer : IDisposable
{
    private uint array;
    private uint vertexBuffer;
    private uint indexBuffer;
    private int session;
    private int quads;

    public void Fill(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<uint> indices)
    {
        FillVertices(vertices);
        FillIndices(indices);
        quads = 0;
    }

    /// <summary>Every four vertices are the corners of a quad, in their order around it.</summary>
    public void FillQuads(ReadOnlySpan<FlatVertex> vertices)
    {
        FillVertices(vertices);
        if (vertices.Length / 4 <= quads)
        {
            return;
        }
        quads = Math.Max(vertices.Length / 4, quads * 2);
        var indices = new uint[quads * 6];
        for (var i = 0; i < quads; i++)
        {
            var first = (uint)i * 4;
            ((ReadOnlySpan<uint>)[first, first + 1, first + 2, first, first + 2, first + 3]).CopyTo(indices.AsSpan(i * 6));
        }
        FillIndices(indices);
    }

    /// <summary>Draws with the current material.</summary>
    public void Draw(int firstIndex, int count)
    {
        Rlgl.EnableVertexArray(array);
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, firstIndex * sizeof(uint));
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        if (array != 0 && session == Gpu.Session)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            Rlgl.UnloadVertexBuffer(indexBuffer);
        }
        array = 0;
    }

    private void FillVertices(ReadOnlySpan<FlatVertex> vertices)
    {
        Create();
        fixed (FlatVertex* data = vertices)
        {
            Gl.BindBuffer(Gl.ArrayBuffer, vertexBuffer);
            Gl.BufferData(Gl.ArrayBuffer, vertices.Length * sizeof(FlatVertex), data, Gl.StreamDraw);
        }
    }

    private void FillIndices(ReadOnlySpan<uint> indices)
    {
        fixed (uint* data = indices)
        {
            Rlgl.EnableVertexArray(array);
            Gl.BufferData(Gl.ElementBuffer, indices.Length * sizeof(uint), data, Gl.StreamDraw);
            Rlgl.DisableVertexArray();
        }
    }

    private void Create()
    {
        if (array != 0 && session == Gpu.Session)
        {
            return;
        }
        (session, quads) = (Gpu.Session, 0);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        vertexBuffer = Rlgl.LoadVertexBuffer(null, 0, true);
        Attribute(0, 3, Rlgl.FLOAT, false, 0);
        Attribute(1, 2, Rlgl.FLOAT, false, 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        indexBuffer = Rlgl.LoadVertexBufferElement(null, 0, true);
        Rlgl.DisableVertexArray();
    }

    private static void Attribute(uint index, int size, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, type, normalized, sizeof(FlatVertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
