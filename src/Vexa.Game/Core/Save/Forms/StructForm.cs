using System.Formats.Nrbf;

namespace Vexa.Game.Core;

/// <summary>Small records that are values: they stand inside the record that holds them.</summary>
internal sealed class StructForm<T>(SavedTypes types) : ValueForm<T> where T : struct
{
    // Not read before it is needed: a record may hold a list of its own kind.
    private RecordLayout? layout;

    private RecordLayout Layout => layout ??= types.LayoutOf(typeof(T)) ?? throw SavedTypes.NotStorable(typeof(T));

    public override void Write(NrbfWriter writer, T value) => Layout.WriteContent(writer, writer.NewId(), value);

    public override T Read(NrbfReader reader, object? stored)
    {
        object value = default(T);
        if (stored is not null)
        {
            reader.FillRecord(Layout, value, (ClassRecord)stored);
        }

        return (T)value;
    }
}
