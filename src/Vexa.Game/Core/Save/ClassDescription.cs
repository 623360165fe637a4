using System.Text;

namespace Vexa.Game.Core;

/// <summary>What a stream tells about a class before its first object: its name, and the name and kind of each member.</summary>
internal sealed class ClassDescription
{
    /// <summary>A value with the name of its type, for places that may hold anything.</summary>
    public static readonly ClassDescription NamedValue = new(NamedValueName, [(NamedValueType, SavedTypes.TextForm), (NamedValueContent, SavedTypes.AnyForm)]);

    /// <summary>The keys and the values of a dictionary, each as an array.</summary>
    public static readonly ClassDescription Map = new(MapName, [(MapKeys, SavedTypes.AnyForm), (MapValues, SavedTypes.AnyForm)]);

    public const string NamedValueType = "type";
    public const string NamedValueContent = "value";
    public const string MapKeys = "keys";
    public const string MapValues = "values";

    private const string NamedValueName = "NamedValue";
    private const string MapName = "Map";

    public ClassDescription(string name, IReadOnlyCollection<(string Name, ValueForm Form)> members)
    {
        Name = name;
        using MemoryStream stream = new();
        using BinaryWriter writer = new(stream, Encoding.UTF8);
        writer.Write(name);
        writer.Write(members.Count);
        foreach ((string memberName, _) in members)
        {
            writer.Write(memberName);
        }

        foreach ((_, ValueForm form) in members)
        {
            writer.Write((byte)form.Kind);
        }

        foreach ((_, ValueForm form) in members)
        {
            if (form.Kind == MemberKind.Primitive)
            {
                writer.Write((byte)form.Primitive);
            }
        }

        Bytes = stream.ToArray();
    }

    /// <summary>No record can have the name of what the format itself puts into files.</summary>
    public static bool IsReserved(string name) => name is NamedValueName or MapName;

    public string Name { get; }

    public byte[] Bytes { get; }
}
