using System.Formats.Nrbf;

namespace Vexa.Game.Core;

/// <summary>How an object stands in a save file that others refer to: once, as a record of its own.</summary>
internal interface ISharedForm
{
    /// <summary>True when the objects inside must be whole before this one is filled, since it orders them by their content.</summary>
    bool IsFilledLast { get; }

    void WriteContent(NrbfWriter writer, int id, object value);

    /// <summary>Makes the object, still empty, so that others can already refer to it.</summary>
    object Create(SerializationRecord stored);

    void Fill(NrbfReader reader, object target, SerializationRecord stored);
}
