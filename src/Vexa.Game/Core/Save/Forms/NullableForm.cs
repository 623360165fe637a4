/*
 * Writes an absent value as a null record and a present one through WriteAlone, because the
 * member's kind is Object and the record must stand by itself.
 */
namespace Vexa.Game.Core;

internal sealed class NullableForm<T>(ValueForm<T> value) : ValueForm<T?> where T : struct
{
    public override void Write(NrbfWriter writer, T? optional)
    {
        if (optional is { } present)
        {
            value.WriteAlone(writer, present);
        }
        else
        {
            writer.WriteKind(RecordKind.Null);
        }
    }

    public override T? Read(NrbfReader reader, object? stored) => stored is null ? null : value.Read(reader, stored);
}
