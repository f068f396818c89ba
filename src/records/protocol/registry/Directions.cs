namespace Package;

/// <summary>The client sends this message under the opcode.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ForSendAttribute(short code) : Attribute
{
    public readonly short code = code;
}

/// <summary>The client receives this message under the opcode.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ForRecvAttribute(short code) : Attribute
{
    public readonly short code = code;
}
