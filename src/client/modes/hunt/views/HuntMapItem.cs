namespace Game;

/// <summary>A map among those to choose from, and the levels that it is for.</summary>
public class HuntMapItem : BaseUIBehaviour
{
    private const int LevelText = 511637;

    public enum State
    {
        OPEN = 0,

        /// <summary>The role has outgrown it.</summary>
        LOW = 1,

        /// <summary>The role isn't there yet.</summary>
        HIGH = 2,
    }

    public int Id { get; private set; }

    public int MinLevel { get; private set; }

    public int MaxLevel { get; private set; }

    /// <summary>The map's row.</summary>
    public object Data { get; private set; }

    /// <summary>Hears of a press.</summary>
    public Action<HuntMapItem>? EventHandler { get; set; }

    public State CurState => StateOf(MinLevel, MaxLevel);

    public bool IsLock => FindTransform("Lock").SceneObject.ActiveSelf;

    public bool IsSelect
    {
        get => FindTransform("Select").SceneObject.ActiveSelf;
        set => ShowPart("Select", value);
    }

    /// <summary>For the role's present level.</summary>
    public static State StateOf(int minLv, int maxLv)
    {
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        return level < minLv ? State.HIGH : level > maxLv ? State.LOW : State.OPEN;
    }

    /// <param name="name">a text</param>
    public void SetData(int id, int minLv, int maxLv, int name, object data)
    {
        (Id, MinLevel, MaxLevel, Data) = (id, minLv, maxLv, data);
        SetText("txName", Words.Of(name));
        Refresh();
    }

    public void Refresh()
    {
        ShowPart("Lock", CurState != State.OPEN);
        SetText("txLevel", Words.Of(LevelText, MinLevel, MaxLevel));
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => EventHandler?.Invoke(this);
    }
}
