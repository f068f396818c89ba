namespace Game;

/// <summary>Tells which attributes of the role have grown.</summary>
public class DisplayAttrManager
{
    private readonly GainColumn column = new("DisplayAttrUnitRoot", new Vector3(270, -230, 0), 450, 30);

    public static DisplayAttrManager Instance { get; } = new();

    public void AddFloatText(IEnumerable<int> types, IEnumerable<long> values) =>
        column.Show(types.Zip(values, (type, value) => (AttrUtility.GetStandardAddDesc(type, value), (SpriteRenderer?)null)));
}
