namespace Engine;

/// <summary>
/// A branch of scene objects as data: what a template file holds. Values are text and become fields by name;
/// a reference to another object is its path from the template's root, a reference to an asset is the asset's path.
/// </summary>
public sealed class ObjectTemplate
{
    private const int MostNodes = 100_000;

    public string Name { get; set; } = "";

    public bool IsActive { get; set; } = true;

    public int Layer { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Transform or RectTransform first, then the components in their order.</summary>
    public List<TemplateComponent> Components { get; } = [];

    public List<ObjectTemplate> Children { get; } = [];

    public static ObjectTemplate Read(BinaryReader reader)
    {
        var texts = new string[reader.ReadInt32()];
        for (var i = 0; i < texts.Length; i++)
        {
            texts[i] = reader.ReadString();
        }
        var left = MostNodes;
        return ReadNode(reader, texts, ref left);
    }

    public void Write(BinaryWriter writer)
    {
        var texts = new Dictionary<string, int>();
        CollectTexts(texts);
        writer.Write(texts.Count);
        foreach (var text in texts.Keys)
        {
            writer.Write(text);
        }
        WriteNode(writer, texts);
    }

    private static ObjectTemplate ReadNode(BinaryReader reader, string[] texts, ref int left)
    {
        if (--left < 0)
        {
            throw new InvalidDataException("the template has too many objects");
        }
        string Text() => texts[reader.Read7BitEncodedInt()];
        var node = new ObjectTemplate { Name = Text(), IsActive = reader.ReadBoolean(), Layer = reader.ReadByte(), Tag = Text() };
        for (var components = reader.Read7BitEncodedInt(); components > 0; components--)
        {
            var component = new TemplateComponent(Text());
            for (var values = reader.Read7BitEncodedInt(); values > 0; values--)
            {
                component.Values.Add(new(Text(), Text()));
            }
            node.Components.Add(component);
        }
        for (var children = reader.Read7BitEncodedInt(); children > 0; children--)
        {
            node.Children.Add(ReadNode(reader, texts, ref left));
        }
        return node;
    }

    private void CollectTexts(Dictionary<string, int> texts)
    {
        void Add(string text) => texts.TryAdd(text, texts.Count);
        Add(Name);
        Add(Tag);
        foreach (var component in Components)
        {
            Add(component.Type);
            foreach (var (name, value) in component.Values)
            {
                Add(name);
                Add(value);
            }
        }
        foreach (var child in Children)
        {
            child.CollectTexts(texts);
        }
    }

    private void WriteNode(BinaryWriter writer, Dictionary<string, int> texts)
    {
        void Text(string text) => writer.Write7BitEncodedInt(texts[text]);
        Text(Name);
        writer.Write(IsActive);
        writer.Write((byte)Layer);
        Text(Tag);
        writer.Write7BitEncodedInt(Components.Count);
        foreach (var component in Components)
        {
            Text(component.Type);
            writer.Write7BitEncodedInt(component.Values.Count);
            foreach (var (name, value) in component.Values)
            {
                Text(name);
                Text(value);
            }
        }
        writer.Write7BitEncodedInt(Children.Count);
        foreach (var child in Children)
        {
            child.WriteNode(writer, texts);
        }
    }
}

/// <summary>A component by its class name, and its fields as text.</summary>
public sealed class TemplateComponent(string type)
{
    public string Type { get; } = type;

    public List<KeyValuePair<string, string>> Values { get; } = [];

    public void Set(string name, string value) => Values.Add(new(name, value));
}
