using System.Formats.Nrbf;

namespace Vexa.Game.Core;

/// <summary>How values of one declared type stand in a save file.</summary>
internal abstract class ValueForm
{
    public virtual MemberKind Kind => MemberKind.Object;

    public virtual PrimitiveKind Primitive => default;

    /// <summary>True where the stored value alone does not tell its type; a place that may hold anything then names it.</summary>
    public virtual bool NeedsName => false;

    public abstract void WriteBoxed(NrbfWriter writer, object value);

    public abstract object? ReadBoxed(NrbfReader reader, object? stored);
}

/// <inheritdoc/>
internal abstract class ValueForm<T> : ValueForm
{
    /// <summary>Writes the value of a member.</summary>
    public abstract void Write(NrbfWriter writer, T value);

    /// <summary>Turns what the decoder gives for a member (a plain value, a text, a record or nothing) into the value.</summary>
    public abstract T Read(NrbfReader reader, object? stored);

    /// <summary>Writes the value where records of any kind may stand.</summary>
    public virtual void WriteAlone(NrbfWriter writer, T value) => Write(writer, value);

    public virtual void WriteArray(NrbfWriter writer, int id, ReadOnlySpan<T> values)
    {
        writer.WriteKind(RecordKind.ObjectArray);
        writer.WritePlain(id);
        writer.WritePlain(values.Length);
        foreach (T value in values)
        {
            WriteAlone(writer, value);
        }
    }

    public virtual void ReadArray(NrbfReader reader, ArrayRecord stored, Span<T> values)
    {
        SerializationRecord?[] records = ((SZArrayRecord<SerializationRecord?>)stored).GetArray();
        for (int i = 0; i < records.Length; i++)
        {
            values[i] = Read(reader, records[i] is PrimitiveTypeRecord plain ? plain.Value : records[i]);
        }
    }

    public sealed override void WriteBoxed(NrbfWriter writer, object value) => WriteAlone(writer, (T)value);

    public sealed override object? ReadBoxed(NrbfReader reader, object? stored) => Read(reader, stored);
}
