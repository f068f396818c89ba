/*
 * A button for one skill, which SetData fills from the skill table and ResetCD shades for a
 * cooldown. A press reaches EventHandler only while the shade is not running; otherwise a toast
 * appears. Awake has to come before the other calls, since they use the shade it finds.
 */
using GameData;

namespace Game;

/// <summary>A skill that a mode hands to the player, with the shade of its cooldown.</summary>
public class BattleBuffButton : Behaviour
{
    private const int CoolingText = 530188;

    private CDControl shade;

    public Skill? Data { get; private set; }

    public Action<BattleBuffButton>? EventHandler { get; set; }

    public void SetData(int skillId, Action<BattleBuffButton> eventHandler)
    {
        Data = DataReader<Skill>.Get(skillId);
        // An unknown skill leaves Data null but keeps the earlier icon, name and handler.
        if (Data != null)
        {
            ResourceManager.SetSprite(FindPart<Image>("BattleBuffIcon"), GameDataUtils.GetIcon(Data.icon));
            FindPart<Text>("BattleBuffName").Content = Words.Of(Data.name);
            EventHandler = eventHandler;
        }
        ClearCD();
    }

    /// <param name="time">seconds</param>
    public void ResetCD(float time)
    {
        // Zero or less leaves a running shade as it is; ClearCD is the way to end one. The reset
        // makes a new time replace the old one.
        if (time > 0)
        {
            shade.ResetCD();
            shade.SetCD(time, 1, null);
        }
    }

    public void ClearCD() => shade.ResetCD();

    /// <summary>It waits for another skill.</summary>
    public void SetUnused()
    {
        SceneObject.Name = "Unused";
        SceneObject.SetActive(false);
    }

    protected override void Awake()
    {
        shade = FindPart<CDControl>("BattleBuffFg");
        GetComponent<ButtonCustom>()!.onClickCustom = _ => Press();
    }

    private void Press()
    {
        if (shade.IsCDing)
        {
            Toast.Show(CoolingText);
        }
        else
        {
            EventHandler?.Invoke(this);
        }
    }

    private T FindPart<T>(string name) where T : class => Transform.Find(name)!.GetComponent<T>()!;
}
