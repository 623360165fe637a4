namespace Vexa.Game.Core;

/// <summary>Copies of saved records: they hold what a save file would, and share nothing with the original.</summary>
public static class RecordCopy
{
    public static T Of<T>(T record) where T : class => (T)NrbfReader.Decode(NrbfWriter.Encode(record));
}
