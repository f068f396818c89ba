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

    public void Fill(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<ushort> indices)
    {
        Create();
        fixed (FlatVertex* data = vertices)
        {
            Gl.BindBuffer(Gl.ArrayBuffer, vertexBuffer);
            Gl.BufferData(Gl.ArrayBuffer, vertices.Length * sizeof(FlatVertex), data, Gl.StreamDraw);
        }
        fixed (ushort* data = indices)
        {
            Rlgl.EnableVertexArray(array);
            Gl.BufferData(Gl.ElementBuffer, indices.Length * sizeof(ushort), data, Gl.StreamDraw);
            Rlgl.DisableVertexArray();
        }
    }

    /// <summary>Draws with the current material.</summary>
    public void Draw(int firstIndex, int count)
    {
        Rlgl.EnableVertexArray(array);
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedShort, firstIndex * sizeof(ushort));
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

    private void Create()
    {
        if (array != 0 && session == Gpu.Session)
        {
            return;
        }
        session = Gpu.Session;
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
