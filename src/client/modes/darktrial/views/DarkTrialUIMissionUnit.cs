namespace Game;

/// <summary>A place where trials are held.</summary>
public class DarkTrialUIMissionUnit : BaseUIBehaviour, IChoice
{
    private const int LevelText = 50711;

    public bool Selected
    {
        set => ShowPart("DarkTrialUIMissionUnitIconFGFG", value);
    }

    public void SetData(int iconID, int name, int level)
    {
        ResourceManager.SetTexture(FindComponent<RawImage>("DarkTrialUIMissionUnitIcon"), GameDataUtils.GetIconName(iconID));
        SetText("DarkTrialUIMissionUnitNameText", Words.Of(name));
        SetText("DarkTrialUIMissionUnitLevelText", Words.Of(LevelText, level));
    }
}
