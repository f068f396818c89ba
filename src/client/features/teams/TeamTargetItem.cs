using GameData;

namespace Game;

/// <summary>Something that the team can be set to.</summary>
public class TeamTargetItem : BaseUIBehaviour, IChoice
{
    public DuiWuMuBiao TeamTargetCfgData { get; private set; }

    public bool Selected
    {
        get;
        set
        {
            field = value;
            ShowPart("SelectImg", value);
        }
    }

    public void UpdateUI(DuiWuMuBiao targetCfg)
    {
        TeamTargetCfgData = targetCfg;
        SetText("TargetText", Words.Of(targetCfg.Set));
    }
}
