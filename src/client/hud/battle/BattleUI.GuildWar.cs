/*
 * Shows the state of a guild war inside the battle view. InitGuildWar must run first, as it
 * creates the panel and the tabs and finds the parts that the other methods write to;
 * ResetGuildWar then hides them all. The mine has two linked parts, a clock and a state display,
 * and the display moves whenever the clock is switched. The caller passes in the state of the
 * mine, and only the countdown and the callback of the blessing are kept here.
 */
using MineState = Game.GuildWarManager.MineState;

namespace Game;

// The guilds' war: what both sides hold, who has the mine, who is about to take it, and a blessing that can be had.
public partial class BattleUI
{
    private const string OwnGuildColor = "38C6F4";
    private const string OwnMineColor = "6adc32";
    private const string EnemyMineColor = "ff4040";

    private GuildWarPanel warPanel;
    private TopLeftTabs tabs;
    private SceneObject GuildWarMineCD;
    private Text GuildWarMineCDText;
    private TimeCountDown? GuildWarMineTimeCD;
    private SceneObject GuildWarMineState;
    private Text GuildWarMineStateInfoName;
    private RectTransform GuildWarMineStateBar;
    private Image GuildWarMineStateBarFG;
    private Text GuildWarMineStateBarName;
    private Action? GuildWarBuffCallback;

    public void ShowTopLeftTabs(bool isShow, params TopLeftTabData[] args) => tabs.ShowTopLeftTabs(isShow, args);

    public void ShowGuildWarCityResouce(bool isShow)
    {
        warPanel.Show(isShow);
        warPanel.ShowGuildWarCityTimeCountDown(isShow);
    }

    public void SetGuildWarCityResouceInfo(GuildResourceInfo? myGuildInfo, GuildResourceInfo? enemyGuildInfo) =>
        warPanel.SetGuildWarCityResouceInfo(myGuildInfo, enemyGuildInfo);

    /// <param name="mineCD">seconds in which the mine gives twice as much</param>
    public void ShowGuildWarMineCD(bool isShow, int mineCD)
    {
        Utils.SetTransformZOn(GuildWarMineCD.Transform, isShow);
        if (isShow)
        {
            SetGuildWarMineCD(mineCD);
        }
        else
        {
            ResetGuildWarMineCD();
        }
        // Comes last because the slot is picked from whether the clock is active.
        UpdateGuildWarMinePos();
    }

    public void SetGuildWarMineCD(int mineCD)
    {
        // The old countdown has to go first, or it would go on writing its own time into the same
        // text.
        ResetGuildWarMineCD();
        ShowTime(TimeConverter.GetTime(mineCD, TimeFormat.HHMMSS));
        // When the time runs out it hides the clock through ShowGuildWarMineCD, which also
        // disposes this countdown and moves the state display back to its upper slot.
        GuildWarMineTimeCD = new TimeCountDown(
            mineCD, TimeFormat.HHMMSS, () => ShowTime(GuildWarMineTimeCD!.GetTime()), () => ShowGuildWarMineCD(false, 0), true);

        void ShowTime(string time) => GuildWarMineCDText.Content = Words.Of(515120, time);
    }

    public void ResetGuildWarMineCD()
    {
        GuildWarMineTimeCD?.Dispose();
        GuildWarMineTimeCD = null;
    }

    public void ShowGuildWarMineState(bool isShow) => GuildWarMineState.SetActive(isShow);

    /// <param name="progressOwnerID">the guild that is taking the mine</param>
    /// <param name="curProgress">how much of it, from 0 to 1</param>
    public void UpdateGuildWarMineState(
        MineState mineState, long myGuildID, string myGuildName, long enemyGuildID, string enemyGuildName, long progressOwnerID, float curProgress)
    {
        // 0 stands for a mine that neither guild holds.
        var owner = mineState switch { MineState.My => myGuildID, MineState.Enemy => enemyGuildID, _ => 0 };
        // Progress of anyone but these two guilds counts as nobody's. With guilds 7 and 9 and the
        // mine held by 7, progress of 9 shows the bar, while progress of 7 or 0 doesn't, since an
        // owner can't take what he has.
        var taker = progressOwnerID == myGuildID || progressOwnerID == enemyGuildID ? progressOwnerID : 0;
        var isTaken = taker != 0 && taker != owner;
        // The line about the owner gives way only when a mine without an owner is being taken. A
        // held mine under attack shows both the line and the bar.
        Utils.SetTransformZOn(FindTransform("GuildWarMineStateInfo"), owner != 0 || !isTaken);
        Utils.SetTransformZOn(GuildWarMineStateBar, isTaken);
        if (owner == 0)
        {
            GuildWarMineStateInfoName.Content = Words.Of(515118);
            GuildWarMineStateInfoName.Color = Color.White;
        }
        else
        {
            Name(GuildWarMineStateInfoName, 515126, owner == myGuildID);
        }
        if (isTaken)
        {
            var isOwn = taker == myGuildID;
            Name(GuildWarMineStateBarName, isOwn ? 515124 : 515125, isOwn);
            ResourceManager.SetCodeSprite(GuildWarMineStateBarFG, isOwn ? "new_boss_blood3" : "new_boss_blood1");
            GuildWarMineStateBarFG.FillAmount = curProgress;
            // Without an owner the line above is hidden, so the bar uses slot 0; otherwise it uses
            // slot 1, beside the line.
            Put(GuildWarMineStateBar, owner == 0 ? "GuildWarMineStateBarSlot0" : "GuildWarMineStateBarSlot1");
        }

        void Name(Text text, int id, bool isOwn)
        {
            text.Content = Words.Of(id, isOwn ? myGuildName : enemyGuildName);
            text.Color = ColorExt.HexToColor(isOwn ? OwnMineColor : EnemyMineColor);
        }
    }

    /// <param name="icon">of the table of icons</param>
    public void ShowGuildWarBuff(bool isShow, int icon, Action? callback)
    {
        Utils.SetTransformZOn(FindTransform("GuildWarBuff"), isShow);
        if (isShow)
        {
            ResourceManager.SetSprite(FindComponent<Image>("GuildWarBuffFG"), GameDataUtils.GetIcon(icon));
            // Replaced only on showing, so hiding leaves the last one in place. Null is allowed,
            // and a press then does nothing.
            GuildWarBuffCallback = callback;
        }
    }

    private void InitGuildWar()
    {
        warPanel = new GuildWarPanel(this, OwnGuildColor);
        tabs = new TopLeftTabs(this);
        GuildWarMineCD = FindTransform("GuildWarMineCD").SceneObject;
        GuildWarMineCDText = FindComponent<Text>("GuildWarMineCDText");
        GuildWarMineState = FindTransform("GuildWarMineState").SceneObject;
        GuildWarMineStateInfoName = FindComponent<Text>("GuildWarMineStateInfoName");
        GuildWarMineStateBar = FindComponent<RectTransform>("GuildWarMineStateBar");
        GuildWarMineStateBarFG = FindComponent<Image>("GuildWarMineStateBarFG");
        GuildWarMineStateBarName = FindComponent<Text>("GuildWarMineStateBarName");
        // Reads the field at the moment of the press, so one handler serves whatever callback
        // ShowGuildWarBuff sets later.
        FindComponent<ButtonCustom>("GuildWarBuffFG").onClickCustom = _ => GuildWarBuffCallback?.Invoke();
    }

    private void ResetGuildWar()
    {
        ShowTopLeftTabs(false);
        ShowGuildWarCityResouce(false);
        // Also disposes a countdown that still runs, so it can't touch the view in the next mode.
        ShowGuildWarMineCD(false, 0);
        ShowGuildWarMineState(false);
        ShowGuildWarBuff(false, 0, null);
    }

    /// <summary>The mine stands below its time.</summary>
    private void UpdateGuildWarMinePos() =>
        Put(GuildWarMineState.Transform, GuildWarMineCD.ActiveSelf ? "GuildWarMineStateSlot1" : "GuildWarMineStateSlot0");

    /// <summary>
    /// Copies the local position, so moving a slot in the layout moves the part without a change
    /// here.
    /// </summary>
    private void Put(Transform part, string slot) => part.LocalPosition = FindTransform(slot).LocalPosition;
}
