namespace Vexa.Game.Core;

/// <summary>Places that are declared as a record, one of its bases, an interface or any object: the value itself tells its type.</summary>
internal sealed class AnyForm<T> : ValueForm<T?> where T : class
{
    public override void Write(NrbfWriter writer, T? value) => writer.WriteAny(value);

    public override T? Read(NrbfReader reader, object? stored) => (T?)reader.ReadAny(stored);
}
