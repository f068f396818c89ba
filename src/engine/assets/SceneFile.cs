namespace Engine;

/// <summary>The file form of a scene: its surroundings as named values, then the templates of its roots.</summary>
public static class SceneFile
{
    public static void Write(BinaryWriter writer, IReadOnlyList<KeyValuePair<string, string>> settings, IReadOnlyList<ObjectTemplate> roots)
    {
        writer.Write(settings.Count);
        foreach (var (name, value) in settings)
        {
            writer.Write(name);
            writer.Write(value);
        }
        writer.Write(roots.Count);
        foreach (var root in roots)
        {
            root.Write(writer);
        }
    }

    internal static SceneAsset Read(BinaryReader reader, string path)
    {
        var asset = new SceneAsset();
        var fields = SavedFields.Of(typeof(SceneSettings));
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var (name, value) = (reader.ReadString(), reader.ReadString());
            if (fields.Find(name) is not { } field)
            {
                Log.Error($"{path}: scenes have no setting '{name}'");
                continue;
            }
            field.SetValue(asset.Settings, FieldParser.Parse(field.FieldType, value, static (type, text) => AssetBundle.Find(text, type)));
        }
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            asset.Roots.Add(TemplateBuilder.Build(ObjectTemplate.Read(reader), path));
        }
        return asset;
    }
}
