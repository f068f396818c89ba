using ProtoBuf;

namespace Game;

/// <summary>A compiled schema file: as much of it as reading and writing messages takes.</summary>
[ProtoContract]
internal sealed class MessageSchema
{
    [ProtoMember(1)] public List<SourceFile> Files { get; } = [];

    [ProtoContract]
    public sealed class SourceFile
    {
        [ProtoMember(2)] public string Package { get; set; } = "";
        [ProtoMember(4)] public List<Message> Messages { get; } = [];
        [ProtoMember(12)] public string Syntax { get; set; } = "";
    }

    [ProtoContract]
    public sealed class Message
    {
        [ProtoMember(1)] public string Name { get; set; } = "";
        [ProtoMember(2)] public List<Field> Fields { get; } = [];
        [ProtoMember(3)] public List<Message> Nested { get; } = [];
    }

    [ProtoContract]
    public sealed class Field
    {
        private const int Repeated = 3;

        [ProtoMember(1)] public string Name { get; set; } = "";
        [ProtoMember(3)] public int Number { get; set; }
        [ProtoMember(4)] public int Label { get; set; }
        [ProtoMember(5)] public FieldKind Kind { get; set; }

        /// <summary>Of the message that it holds, with a dot before its package.</summary>
        [ProtoMember(6)] public string TypeName { get; set; } = "";

        public bool IsList => Label == Repeated;

        public WireKind Wire => Kind switch
        {
            FieldKind.Double or FieldKind.Fixed64 or FieldKind.SFixed64 => WireKind.Eight,
            FieldKind.Float or FieldKind.Fixed32 or FieldKind.SFixed32 => WireKind.Four,
            FieldKind.Text or FieldKind.Message or FieldKind.Bytes => WireKind.Block,
            _ => WireKind.Number,
        };
    }

    public enum FieldKind
    {
        Double = 1,
        Float = 2,
        Int64 = 3,
        UInt64 = 4,
        Int32 = 5,
        Fixed64 = 6,
        Fixed32 = 7,
        Bool = 8,
        Text = 9,
        Message = 11,
        Bytes = 12,
        UInt32 = 13,
        Enum = 14,
        SFixed32 = 15,
        SFixed64 = 16,
        SInt32 = 17,
        SInt64 = 18,
    }

    /// <summary>How a field lies in the bytes.</summary>
    public enum WireKind
    {
        Number = 0,
        Eight = 1,
        Block = 2,
        Four = 5,
    }
}
