namespace Game;

/// <summary>Which scene the role is in, and the way into the next one.</summary>
public partial class MySceneManager : BaseSubSystemManager
{
    public static readonly MySceneManager Instance = new();

    public int CurSceneID { get; set; }

    public override void Release() => CurSceneID = 0;

    protected override void AddListener()
    {
    }
}
