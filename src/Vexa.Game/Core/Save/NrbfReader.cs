using System.Formats.Nrbf;
using System.Reflection.Metadata;

namespace Vexa.Game.Core;

/// <summary>
/// Builds the object graph that a stream of the MS-NRBF format holds. The framework's decoder takes the stream apart without
/// creating anything; only types on the closed list of saved records are then built, without running their constructors.
/// Members that an older stream lacks get the value that a new object has; members that no longer exist are skipped.
/// </summary>
public sealed class NrbfReader
{
    private readonly SavedTypes types;
    private readonly int streamLength;
    private readonly DefaultsAllowance? allowance;
    private readonly Dictionary<SerializationRecord, object> built = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<TypeName, StoredClass> classes = new(ReferenceEqualityComparer.Instance);
    private readonly Stack<Unfilled> unfilled = new();
    private readonly Stack<Unfilled> filledLast = new();
    private long elementsCount;
    private long missingCount;

    private NrbfReader(SavedTypes types, int streamLength, DefaultsAllowance? allowance)
    {
        this.types = types;
        this.streamLength = streamLength;
        this.allowance = allowance;
    }

    /// <exception cref="InvalidDataException">The stream is damaged, or names something that is no saved record.</exception>
    public static object Decode(byte[] stream) => Decode(stream, SavedTypes.Game);

    internal static object Decode(byte[] stream, SavedTypes types) => Decode(stream, stream.Length, types);

    /// <summary>Reads a stream that has to end exactly at the given length.</summary>
    /// <param name="stream">What may be followed by something else.</param>
    /// <param name="length">Of the stream.</param>
    /// <param name="types">What it may hold.</param>
    /// <param name="allowance">For a stream that comes from elsewhere.</param>
    internal static object Decode(byte[] stream, int length, SavedTypes types, DefaultsAllowance? allowance = null)
    {
        try
        {
            return new NrbfReader(types, length, allowance).ReadStream(stream);
        }
        catch (Exception exception) when (exception is not (InvalidDataException or OutOfMemoryException or FileNotFoundException or FileLoadException))
        {
            // A program that lacks memory, or a file of its own, says nothing about the bytes. Whatever else goes wrong has its cause there.
            throw new InvalidDataException("The stream is damaged: " + exception.Message, exception);
        }
    }

    /// <summary>Turns a stored value whose place does not tell its type into an object.</summary>
    internal object? ReadAny(object? stored)
    {
        if (stored is null or string)
        {
            return stored;
        }

        ClassRecord record = (ClassRecord)stored;
        return GetClass(record).Layout is { } layout ? ReadShared(record, layout) : ReadNamed(record);
    }

    /// <summary>The object of a record that several others may refer to; its content follows later.</summary>
    internal object ReadShared(SerializationRecord stored, ISharedForm form)
    {
        if (built.TryGetValue(stored, out object? known))
        {
            return known;
        }

        if (stored is ArrayRecord array)
        {
            CheckLength(array);
        }

        if (form is RecordLayout)
        {
            CheckMissing((ClassRecord)stored);
        }

        object created = form.Create(stored);
        built.Add(stored, created);
        (form.IsFilledLast ? filledLast : unfilled).Push(new Unfilled(form, created, stored));
        return created;
    }

    internal void FillRecord(RecordLayout layout, object target, ClassRecord stored)
    {
        StoredClass found = GetClass(stored);
        if (found.Layout != layout)
        {
            throw new InvalidDataException($"The stream holds a \"{stored.TypeName.FullName}\" in place of another record.");
        }

        foreach ((RecordMember member, string name) in found.Present)
        {
            member.Read(this, target, stored.GetRawValue(name));
        }

        if (found.Missing.Length > 0 && layout.Template is { } template)
        {
            foreach (RecordMember member in found.Missing)
            {
                int copied = member.CopyFrom(template, target, types);
                allowance?.Take(copied);
            }
        }
    }

    /// <summary>Refuses a wrong length before memory is taken for it: every element of any array has at least one byte in the stream.</summary>
    internal ArrayRecord CheckLength(ArrayRecord array)
    {
        // An array may be checked more than once.
        elementsCount += array.Lengths[0];
        return array.Lengths[0] <= streamLength && elementsCount <= 4L * streamLength
            ? array
            : throw new InvalidDataException("The stream holds arrays longer than itself.");
    }

    /// <summary>An older stream lacks a few members of its records. One that lacks nearly all would make large objects out of nothing.</summary>
    private void CheckMissing(ClassRecord stored)
    {
        missingCount += GetClass(stored).Missing.Length;
        if (missingCount > streamLength)
        {
            throw new InvalidDataException("The stream lacks most of what it should hold.");
        }
    }

    private object ReadStream(byte[] stream)
    {
        using MemoryStream source = new(stream, 0, streamLength);
        SerializationRecord root = NrbfDecoder.Decode(source, leaveOpen: true);
        if (source.Position != streamLength)
        {
            throw new InvalidDataException("Something follows the stream.");
        }

        object value = ReadAny(root is PrimitiveTypeRecord plain ? plain.Value : root) ?? throw new InvalidDataException("The stream holds nothing.");
        while (unfilled.TryPop(out Unfilled next) || filledLast.TryPop(out next))
        {
            next.Form.Fill(this, next.Target, next.Stored);
        }

        return value;
    }

    private object? ReadNamed(ClassRecord stored)
    {
        string name = stored.GetString(ClassDescription.NamedValueType) ?? throw new InvalidDataException("The stream holds a value without a type.");
        ValueForm form = types.FormOf(types.Find(name));
        return form.NeedsName
            ? form.ReadBoxed(this, stored.GetRawValue(ClassDescription.NamedValueContent))
            : throw new InvalidDataException($"The stream holds a \"{name}\" in a wrong place.");
    }

    private StoredClass GetClass(ClassRecord stored)
    {
        // All objects of a class share the description that stands before the first of them, and so the name object.
        if (!classes.TryGetValue(stored.TypeName, out StoredClass? known))
        {
            known = DescribeClass(stored);
            classes.Add(stored.TypeName, known);
        }

        return known;
    }

    private StoredClass DescribeClass(ClassRecord stored)
    {
        string name = stored.TypeName.FullName;
        if (name == ClassDescription.NamedValue.Name)
        {
            return new StoredClass(null, [], []);
        }

        RecordLayout layout = types.LayoutOf(types.Find(name)) ?? throw new InvalidDataException($"The stream holds a \"{name}\", which is no saved record.");
        HashSet<string> names = [.. layout.Members.Select(member => member.Name)];
        ILookup<bool, (RecordMember Member, string Name)> members = layout.Members
            .Select(member => (member, FindName(stored, member.Name, names)))
            .ToLookup(member => stored.HasMember(member.Item2));
        return new StoredClass(layout, [.. members[true]], [.. members[false].Select(member => member.Member)]);
    }

    /// <summary>The member's own name, or the one with the other first letter, if that is the only one in the file.</summary>
    private static string FindName(ClassRecord stored, string name, HashSet<string> names) =>
        !stored.HasMember(name) && SavedNameAttribute.InOtherCase(name) is var other && !names.Contains(other) ? other : name;

    private readonly record struct Unfilled(ISharedForm Form, object Target, SerializationRecord Stored);

    private sealed record StoredClass(RecordLayout? Layout, (RecordMember Member, string Name)[] Present, RecordMember[] Missing);
}
