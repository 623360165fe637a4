/*
 * Stores strings, null included, through WriteText, and reads them back with a cast because the
 * decoder already yields a string or null.
 */
using System.Formats.Nrbf;

namespace Vexa.Game.Core;

internal sealed class TextForm : ValueForm<string?>
{
    public override MemberKind Kind => MemberKind.String;

    public override void Write(NrbfWriter writer, string? value) => writer.WriteText(value);

    public override string? Read(NrbfReader reader, object? stored) => (string?)stored;

    /// <summary>
    /// An array gets its own record kind: the header gives id and length, then exactly that many
    /// texts follow.
    /// </summary>
    public override void WriteArray(NrbfWriter writer, int id, ReadOnlySpan<string?> values)
    {
        writer.WriteKind(RecordKind.StringArray);
        writer.WritePlain(id);
        writer.WritePlain(values.Length);
        foreach (string? value in values)
        {
            writer.WriteText(value);
        }
    }

    public override void ReadArray(NrbfReader reader, ArrayRecord stored, Span<string?> values) =>
        ((SZArrayRecord<string?>)stored).GetArray().CopyTo(values);
}
