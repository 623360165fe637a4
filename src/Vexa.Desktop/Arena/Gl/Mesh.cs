/*
 * Uploads an array of structs once and draws it either as plain triangles or as one rectangle per
 * entry. Both factories go through Create, whose constructor call leaves the new vertex array and
 * buffer bound, so that the upload and the field layout land in them. The vertex array remembers
 * that layout, and Draw only has to bind it again; the program must already be in use.
 */
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>Triangles or people in the memory of the graphics chip.</summary>
internal sealed class Mesh : IDisposable
{
    private const int CornersOfQuad = 6;

    private readonly GL gl;
    private readonly uint array;
    private readonly uint buffer;
    private readonly uint count;
    private readonly bool isPerQuad;

    private Mesh(GL gl, uint count, bool isPerQuad)
    {
        this.gl = gl;
        this.count = count;
        this.isPerQuad = isPerQuad;
        array = gl.GenVertexArray();
        buffer = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
    }

    /// <summary>Each entry is a corner of a triangle.</summary>
    public static Mesh OfCorners<T>(GL gl, ReadOnlySpan<T> corners, params ReadOnlySpan<Field> fields)
        where T : unmanaged => Create(gl, corners, fields, false);

    /// <summary>Each entry is drawn as one rectangle that the program spreads out.</summary>
    public static Mesh OfQuads<T>(GL gl, ReadOnlySpan<T> quads, params ReadOnlySpan<Field> fields)
        where T : unmanaged => Create(gl, quads, fields, true);

    public void Draw()
    {
        gl.BindVertexArray(array);
        if (isPerQuad)
        {
            // Runs six corners, two triangles, for each entry. All six receive the same field
            // values, so the program has to place them by the corner's number.
            gl.DrawArraysInstanced(PrimitiveType.Triangles, 0, CornersOfQuad, count);
        }
        else
        {
            gl.DrawArrays(PrimitiveType.Triangles, 0, count);
        }
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(buffer);
    }

    private static Mesh Create<T>(GL gl, ReadOnlySpan<T> entries, ReadOnlySpan<Field> fields, bool isPerQuad)
        where T : unmanaged
    {
        Mesh mesh = new(gl, (uint)entries.Length, isPerQuad);
        gl.BufferData(BufferTargetARB.ArrayBuffer, entries, BufferUsageARB.StaticDraw);
        int offset = 0;
        for (uint i = 0; i < fields.Length; i++)
        {
            Field field = fields[(int)i];
            gl.EnableVertexAttribArray(i);
            // The fields must follow the struct's members in order and without gaps. For an
            // ArenaVertex, three floats and three times four bytes, the offsets are 0, 12, 16 and
            // 20 with a stride of 24. Bytes are scaled, so 255 arrives as 1.
            gl.VertexAttribPointer(i, field.Numbers, field.Type, field.Type == VertexAttribPointerType.UnsignedByte, (uint)Unsafe.SizeOf<T>(), offset);
            // A divisor of 1 moves on to the next entry once per rectangle, 0 once per corner.
            gl.VertexAttribDivisor(i, isPerQuad ? 1u : 0u);
            offset += field.Numbers * (field.Type == VertexAttribPointerType.Float ? sizeof(float) : 1);
        }

        return mesh;
    }

    public readonly record struct Field(VertexAttribPointerType Type, int Numbers)
    {
        public static Field Bytes { get; } = new(VertexAttribPointerType.UnsignedByte, 4);

        public static Field Floats(int numbers) => new(VertexAttribPointerType.Float, numbers);
    }
}
