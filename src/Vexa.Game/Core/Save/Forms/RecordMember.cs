using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Vexa.Game.Core;

/// <summary>One stored member of a record.</summary>
internal abstract class RecordMember(string name, ValueForm form)
{
    public string Name { get; } = name;

    public ValueForm Form { get; } = form;

    public static RecordMember Create(FieldInfo field, string name, SavedTypes types) =>
        (RecordMember)Activator.CreateInstance(typeof(RecordMember<>).MakeGenericType(field.FieldType), field, name, types.FormOf(field.FieldType))!;

    public abstract void Write(NrbfWriter writer, object owner);

    public abstract void Read(NrbfReader reader, object owner, object? stored);

    /// <summary>Gives the member the value that it has in <paramref name="template"/>, which shares nothing with the owner afterwards.</summary>
    /// <returns>How many bytes that would have been in the file; 0 for a plain value.</returns>
    public abstract int CopyFrom(object template, object owner, SavedTypes types);
}

/// <inheritdoc/>
internal sealed class RecordMember<T>(FieldInfo field, string name, ValueForm<T> form) : RecordMember(name, form)
{
    private readonly FieldReference locate = Compile(field);

    /// <summary>Where the field lies in the owner, for reading and writing alike; visibility and "readonly" don't matter here.</summary>
    private delegate ref T FieldReference(object owner);

    public override void Write(NrbfWriter writer, object owner) => form.Write(writer, locate(owner));

    public override void Read(NrbfReader reader, object owner, object? stored) => locate(owner) = form.Read(reader, stored);

    public override int CopyFrom(object template, object owner, SavedTypes types)
    {
        T value = locate(template);
        if (!RuntimeHelpers.IsReferenceOrContainsReferences<T>() || value is null or string)
        {
            locate(owner) = value;
            return 0;
        }

        byte[] copied = NrbfWriter.Encode(value, types);
        locate(owner) = (T)NrbfReader.Decode(copied, types);
        return copied.Length;
    }

    private static FieldReference Compile(FieldInfo field)
    {
        Type owner = field.DeclaringType!;
        DynamicMethod method = new(field.Name, typeof(T).MakeByRefType(), [typeof(object)], owner, skipVisibility: true);
        ILGenerator code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        if (owner.IsValueType)
        {
            code.Emit(OpCodes.Unbox, owner);
        }

        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<FieldReference>();
    }
}
