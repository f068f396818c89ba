/*
 * Names the buttons by number and runs the skill buttons: icon, cooldown, whether a skill can be
 * paid for, press effects and the repeated attack while held. InitSkills fills skillBtn, through
 * which the other methods find a button by its number. Numbers 21 to 23 are pets: GetPetSlot turns
 * them into slots, and petTipsFX is then told as well. A cooldown runs in its button and calls
 * back at its end. ResetSkills clears icons, cooldowns and press effects before SetUI fills the
 * buttons from the blackboard.
 */
namespace Game;

/// <summary>The buttons of a fight, for the interface, the keyboard and the skills alike.</summary>
public static class BattleUIButtonID
{
    public const int BtnAttack = 1;
    public const int BtnRoll = 8;
    public const int BtnSkill1 = 11;
    public const int BtnSkill2 = 12;
    public const int BtnSkill3 = 13;

    // The pets' own, by their places.
    public const int BtnFuse1 = 21;
    /// <summary>
    /// The three must follow one another without a gap, as slots are worked out by subtracting
    /// BtnFuse1 and buttons by adding to it: 22 is slot 1.
    /// </summary>
    public const int BtnFuse2 = 22;
    public const int BtnFuse3 = 23;
}

// The buttons of the skills: what is on them, and when they can be used again.
public partial class BattleUI
{
    private const int PressFx = 211;
    private const int ReadyFx = 212;

    /// <summary>Milliseconds.</summary>
    private const uint LongestReady = 300;

    /// <summary>
    /// The number by which callers know a button, and the name of its node.
    /// </summary>
    private static readonly (int Key, string Name)[] Buttons =
    [
        (BattleUIButtonID.BtnAttack, "BtnAttack"), (BattleUIButtonID.BtnRoll, "BtnRoll"),
        (BattleUIButtonID.BtnSkill1, "BtnSkill1"), (BattleUIButtonID.BtnSkill2, "BtnSkill2"), (BattleUIButtonID.BtnSkill3, "BtnSkill3"),
        (BattleUIButtonID.BtnFuse1, "BtnFuse1"), (BattleUIButtonID.BtnFuse2, "BtnFuse2"), (BattleUIButtonID.BtnFuse3, "BtnFuse3"),
    ];

    private static readonly string[] GuideButtons =
    [
        "GuideBtnAttack", "GuideBtnRoll", "GuideBtnSkill1", "GuideBtnSkill2", "GuideBtnSkill3",
        "GuideBtnFuse", "GuideBtnFuse1", "GuideBtnFuse2", "GuideBtnFuse3", "GuideBtnAuto",
    ];

    /// <summary>
    /// Filled once by InitSkills, which must run before InitPets takes the pets' parts from here.
    /// </summary>
    private readonly Dictionary<int, SkillButton> skillBtn = [];

    /// <summary>The places of the buttons, which the tutorial hides one by one.</summary>
    private readonly List<SceneObject> guideBtn = [];

    /// <summary>Effects on pressed buttons.</summary>
    private readonly Dictionary<int, int> clickFxIDs = [];

    /// <summary>Milliseconds: a held attack strikes again and again.</summary>
    private readonly uint pressBtnAttackKeyDelayBegin = 150;
    /// <summary>
    /// The first repeat comes 150 ms after the press, the next ones at 450 and 750.
    /// </summary>
    private readonly int pressBtnAttackKeyInterval = 300;
    /// <summary>
    /// The largest value stands for no timer.
    /// </summary>
    private uint pressBtnAttackKeyTimer = uint.MaxValue;

    public void AddSkill(int index, int iconID)
    {
        if (!skillBtn.TryGetValue(index, out var button))
        {
            return;
        }
        button.ShowSkill(GameDataUtils.GetIcon(iconID));
        if (GetPetSlot(index) is >= 0 and var slot)
        {
            ShowPetType(slot);
            TellOfForm(index);
        }
    }

    public void RemoveSkill(int index)
    {
        skillBtn.GetValueOrDefault(index)?.Lock();
        if (GetPetSlot(index) is >= 0 and var slot)
        {
            petTipsFX.PetEnableSetPetFx(false, slot); // nothing glows for a pet that has fallen
        }
    }

    public void SetAllSkill(XDict<int, int> skillIcons)
    {
        for (var i = 0; i < skillIcons.Count; i++)
        {
            AddSkill(skillIcons.Keys[i], skillIcons.Values[i]);
        }
    }

    public void ClearSkill()
    {
        foreach (var button in skillBtn.Values)
        {
            // The pets' glow isn't touched here, unlike in RemoveSkill; ResetUI clears it through
            // petTipsFX.ResetAll.
            button.Lock();
        }
    }

    /// <param name="time">milliseconds from beginning to end</param>
    /// <param name="percentage">what is left of them, of 1</param>
    public void SetSkillCD(int index, float time, float percentage)
    {
        if (!skillBtn.TryGetValue(index, out var button))
        {
            return;
        }
        if (percentage <= 0 || time == 0)
        {
            // Nothing is left to wait for, so the button is freed without the ready effect and the
            // guide's event.
            ResetSkillCD(index);
            return;
        }
        var slot = GetPetSlot(index);
        if (slot >= 0)
        {
            petTipsFX.PetCdStartSetPetFx(slot);
        }
        // The last argument runs when the time is up. For the player's own skills the slot is -1,
        // so only the ready effect plays.
        button.CoolDown(time, percentage, () =>
        {
            if (slot >= 0)
            {
                EventDispatcher.Broadcast(GuideManager.EventNames.InstanceOfActPoint);
                petTipsFX.PetCdEndSetPetFx(slot);
            }
            PlayReady(button);
        });
    }

    public void ResetSkillCD(int index)
    {
        skillBtn.GetValueOrDefault(index)?.ResetCoolDown();
        if (GetPetSlot(index) is >= 0 and var slot)
        {
            petTipsFX.PetCdEndSetPetFx(slot);
        }
    }

    public void SetAllSkillCD(XDict<int, KeyValuePair<float, DateTime>> skillCD)
    {
        for (var i = 0; i < skillCD.Count; i++)
        {
            SetSkillCD(skillCD.Keys[i], skillCD.Values[i].Key, BattleBlackboard.GetRemaining(skillCD.Values[i]));
        }
    }

    public void ClearSkillCD()
    {
        foreach (var button in skillBtn.Values)
        {
            button.ResetCoolDown();
        }
    }

    /// <summary>The player has used the skill.</summary>
    public void SetClick(int skillIndex)
    {
        // Only the roll and the three skills have an entry, so a press on attack or a pet shows
        // nothing here.
        if (clickFxIDs.TryGetValue(skillIndex, out var uid))
        {
            clickFxIDs[skillIndex] = FXSpineManager.Instance.ReplaySpine(uid, PressFx, skillBtn[skillIndex].Transform, Owner, FxDepth);
        }
    }

    /// <summary>Whether the action points suffice. Without them the skill is grey, but a press still tells why.</summary>
    public void SetSkillEnable(int index, bool isEnable)
    {
        if (!skillBtn.TryGetValue(index, out var button))
        {
            return;
        }
        if (GetPetSlot(index) is >= 0 and var slot)
        {
            petTipsFX.PetEnableSetPetFx(isEnable, slot);
        }
        button.SetPayable(isEnable);
    }

    public void ResetButtonsOfGuide() => guideBtn.ForEach(static button => button.SetActive(true));

    private void InitSkills()
    {
        foreach (var (key, name) in Buttons)
        {
            var button = FindComponent<SkillButton>(name);
            button.Init(key);
            skillBtn.Add(key, button);
        }
        foreach (var key in (ReadOnlySpan<int>)[BattleUIButtonID.BtnRoll, BattleUIButtonID.BtnSkill1, BattleUIButtonID.BtnSkill2, BattleUIButtonID.BtnSkill3])
        {
            // 0 stands for no effect yet; the key alone makes SetClick work for the button.
            clickFxIDs.Add(key, 0);
        }
        guideBtn.AddRange(GuideButtons.Select(name => FindTransform(name).SceneObject));
        var attack = EventTriggerListener.Get(skillBtn[BattleUIButtonID.BtnAttack].SceneObject);
        attack.onDown = OnClickBtnAttackDown;
        // Sliding off the button ends the repeat just as letting go does.
        attack.onUp = attack.onExit = _ => StopHeldAttack();
        InitFuse();
    }

    private void ResetSkills()
    {
        ResetFuse();
        ClearSkill();
        ClearSkillCD();
        foreach (var (key, uid) in clickFxIDs)
        {
            FXSpineManager.Instance.DeleteSpine(uid, true);
            // Overwriting the value of a present key is allowed during the loop in modern .NET;
            // adding a key would break it.
            clickFxIDs[key] = 0;
        }
    }

    /// <summary>-1 for the player's own skills.</summary>
    private static int GetPetSlot(int index) => index is >= BattleUIButtonID.BtnFuse1 and <= BattleUIButtonID.BtnFuse3 ? index - BattleUIButtonID.BtnFuse1 : -1;

    private static void PlayReady(SkillButton button)
    {
        // The button takes no press until the callback below switches it back on.
        button.Interactable = false;
        FXSpineManager.Instance.PlaySpineThen(ReadyFx, button.Transform, Owner, FxDepth, LongestReady, () => button.Interactable = true);
    }

    /// <summary>The button itself has sent the first press.</summary>
    private void OnClickBtnAttackDown(SceneObject go)
    {
        // Only one id is kept, so an older timer must go first, or it could no longer be stopped
        // from here.
        StopHeldAttack();
        pressBtnAttackKeyTimer = TimerHeap.AddTimer(pressBtnAttackKeyDelayBegin, pressBtnAttackKeyInterval, () =>
        {
            // While the interface is locked, nobody hears of the release.
            if (skillBtn[BattleUIButtonID.BtnAttack].currentSeletionState == SelectionState.Pressed)
            {
                // Without an input manager the tick does nothing, but the timer goes on.
                XInputManager.Instance?.OnSkillBtnDown(BattleUIButtonID.BtnAttack, false);
            }
            else
            {
                StopHeldAttack();
            }
        });
    }

    private void StopHeldAttack()
    {
        // Besides release and a new press, OnDisable comes here, so that a hidden interface
        // doesn't go on striking. It is also called when no timer runs.
        TimerHeap.DelTimer(pressBtnAttackKeyTimer);
        pressBtnAttackKeyTimer = uint.MaxValue;
    }

    /// <summary>
    /// Buttons that the tutorial has hidden come back whenever a scene is unloaded; the scene
    /// numbers don't matter.
    /// </summary>
    private void OnUnloadScene(int sceneOld, int sceneNew) => ResetButtonsOfGuide();
}
