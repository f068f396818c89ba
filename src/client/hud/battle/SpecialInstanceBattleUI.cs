/*
 * Shows a wave number or a cart count, depending on the type of the running instance. The caller
 * uses init to choose the panel and caption and to fill in the current numbers, and the listeners
 * then overwrite those numbers as the fight goes on. InitUI must have found both texts before
 * either happens.
 */
namespace Game;

/// <summary>Which wave of a special fight it is, or how many carts have got through.</summary>
public class SpecialInstanceBattleUI : BaseUIBehaviour
{
    private const int WaveCaption = 511610;
    private const int DrumCaption = 513547;

    private Text WaveText;
    private Text CarNumTex;

    /// <summary>For the instance that is running.</summary>
    public void init()
    {
        // Without instance data this is null, which matches no type, so both panels stay hidden.
        var mode = (InstanceType?)InstanceManager.CurrentInstanceData?.type; // three of them share a mode
        FindTransform("WavePanel").SceneObject.SetActive(mode is InstanceType.Defence or InstanceType.Salvation or InstanceType.ExperienceCopy);
        FindTransform("CarPanel").SceneObject.SetActive(mode == InstanceType.Escort);
        SetText("TextWave", Words.Of(mode == InstanceType.Salvation ? DrumCaption : WaveCaption));
        // Events report only later changes, so the starting values are taken from the managers.
        WaveText.Content = BattleDialogManager.Instance.wave.ToString();
        CarNumTex.Content = DefendFightManager.Instance.Carts.ToString();
    }

    protected override void InitUI()
    {
        base.InitUI();
        WaveText = FindComponent<Text>(nameof(WaveText));
        CarNumTex = FindComponent<Text>(nameof(CarNumTex));
    }

    protected override void AddListeners()
    {
        Listen<int, EntityMonster?, string>(EventNames.BattleDialogTrigger, OnDialogTrigger);
        Listen<int>(EventNames.DefendFightMonsterTipsNty, wave => WaveText.Content = wave.ToString());
        Listen<int>(EventNames.DefendFightCarReachTipsNty, count => CarNumTex.Content = count.ToString());
    }

    private void OnDialogTrigger(int type, EntityMonster? monster, string arg)
    {
        // Other dialog types share this event, and a wave is written only if the instance has
        // waveShow above 0.
        if (type == BattleDialogType.Wave && InstanceManager.CurrentInstanceData is { waveShow: > 0 })
        {
            WaveText.Content = arg;
        }
    }
}
