namespace Vexa.Game.Core;

/// <summary>The kinds of record in an MS-NRBF stream, as far as the save store writes them.</summary>
internal enum RecordKind : byte
{
    StreamHeader = 0,
    ClassWithId = 1,
    ClassWithMembersAndTypes = 5,
    ObjectString = 6,
    TypedPrimitive = 8,
    Reference = 9,
    Null = 10,
    MessageEnd = 11,
    Library = 12,
    PrimitiveArray = 15,
    ObjectArray = 16,
    StringArray = 17,
}

/// <summary>How a class's description announces a member.</summary>
internal enum MemberKind : byte
{
    Primitive = 0,
    String = 1,
    Object = 2,
}

/// <summary>The plain values that the format knows.</summary>
internal enum PrimitiveKind : byte
{
    Boolean = 1,
    Byte = 2,
    Double = 6,
    Int16 = 7,
    Int32 = 8,
    Int64 = 9,
    SByte = 10,
    Single = 11,
    TimeSpan = 12,
    DateTime = 13,
    UInt16 = 14,
    UInt32 = 15,
    UInt64 = 16,
}
