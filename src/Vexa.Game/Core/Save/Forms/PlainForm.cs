using System.Formats.Nrbf;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Vexa.Game.Core;

/// <summary>Numbers, truth values and times: their bytes in memory are their bytes in the file.</summary>
internal sealed class PlainForm<T>(PrimitiveKind primitive) : ValueForm<T> where T : unmanaged
{
    public override MemberKind Kind => MemberKind.Primitive;

    public override PrimitiveKind Primitive => primitive;

    public override bool NeedsName => true;

    public override void Write(NrbfWriter writer, T value) => writer.WritePlain(value);

    public override void WriteAlone(NrbfWriter writer, T value)
    {
        writer.WriteKind(RecordKind.TypedPrimitive);
        writer.WritePlain((byte)primitive);
        writer.WritePlain(value);
    }

    public override T Read(NrbfReader reader, object? stored) => stored is T value ? value : Convert(stored);

    public override void WriteArray(NrbfWriter writer, int id, ReadOnlySpan<T> values)
    {
        writer.WriteKind(RecordKind.PrimitiveArray);
        writer.WritePlain(id);
        writer.WritePlain(values.Length);
        writer.WritePlain((byte)primitive);
        writer.WriteBytes(MemoryMarshal.AsBytes(values));
    }

    public override void ReadArray(NrbfReader reader, ArrayRecord stored, Span<T> values) =>
        ((SZArrayRecord<T>)stored).GetArray().CopyTo(values);

    /// <summary>An older version may have kept the member as another kind of number, or as one that could be missing.</summary>
    private static T Convert(object? stored) =>
        stored is null ? default : (T)System.Convert.ChangeType(stored, typeof(T), CultureInfo.InvariantCulture);
}
