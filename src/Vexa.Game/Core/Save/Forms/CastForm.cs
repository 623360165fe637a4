/*
 * Stores a value of T by reinterpreting its bits as TNumber and leaving all reading and writing to
 * the number's form. Kind and Primitive come from that form too, so the declared member matches
 * what is written.
 */
using System.Formats.Nrbf;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vexa.Game.Core;

/// <summary>Enums and characters, stored as the number behind them.</summary>
internal sealed class CastForm<T, TNumber>(ValueForm<TNumber> number) : ValueForm<T>
    where T : unmanaged
    where TNumber : unmanaged
{
    public override MemberKind Kind => number.Kind;

    public override PrimitiveKind Primitive => number.Primitive;

    public override bool NeedsName => true;

    /// <summary>
    /// Both types must have the same size, such as an enum over int with int; BitCast throws for
    /// any other pair.
    /// </summary>
    public override void Write(NrbfWriter writer, T value) => number.Write(writer, Unsafe.BitCast<T, TNumber>(value));

    public override void WriteAlone(NrbfWriter writer, T value) => number.WriteAlone(writer, Unsafe.BitCast<T, TNumber>(value));

    public override T Read(NrbfReader reader, object? stored) => Unsafe.BitCast<TNumber, T>(number.Read(reader, stored));

    public override void WriteArray(NrbfWriter writer, int id, ReadOnlySpan<T> values) =>
        number.WriteArray(writer, id, MemoryMarshal.Cast<T, TNumber>(values));

    /// <summary>
    /// The cast span is a view of the same memory, so the numbers land directly in the caller's
    /// elements.
    /// </summary>
    public override void ReadArray(NrbfReader reader, ArrayRecord stored, Span<T> values) =>
        number.ReadArray(reader, stored, MemoryMarshal.Cast<T, TNumber>(values));
}
