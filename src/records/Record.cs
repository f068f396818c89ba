namespace Records;

/// <summary>
/// Base of everything that travels or is stored in the wire format. Fields that the peer knows
/// and we don't are kept and written back after our own.
/// </summary>
public abstract class Record : IExtensible
{
    private UnknownFields unknown;

    public virtual IExtension GetExtensionObject(bool createIfMissing) => createIfMissing ? unknown ??= new UnknownFields() : unknown;

    /// <summary>The serialiser lets any number through as an enumeration value, so the fields refuse it.</summary>
    protected static T Listed<T>(T value) where T : struct, Enum =>
        Enum.IsDefined(value) ? value : throw new ProtoException($"{value} is no {typeof(T).FullName}");
}
