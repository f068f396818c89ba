namespace Game;

/// <summary>Red dots by the names of their elements. Features report them, views show them.</summary>
public static class TipsEvents
{
    public const string ButtonTipsTownUiOperateActivity = nameof(ButtonTipsTownUiOperateActivity);
    public const string ButtonTipsTownUiFirstPayGift = nameof(ButtonTipsTownUiFirstPayGift);
    public const string ButtonTownUiFirstPayGift = "FirstPayGiftButton";
    public const string ButtonTipsModuleDailyTask = nameof(ButtonTipsModuleDailyTask);
    public const string ButtonTipsModuleAchievement = nameof(ButtonTipsModuleAchievement);
    public const string ButtonTipsTownUiTask = nameof(ButtonTipsTownUiTask);
    public const string ButtonTipsTownUiLuckDraw = nameof(ButtonTipsTownUiLuckDraw);
    public const string ButtonTipsTownUiHeaderRole = nameof(ButtonTipsTownUiHeaderRole);
    public const string ButtonTipsActorUiTitle = nameof(ButtonTipsActorUiTitle);
    public const string ButtonTipsBattleTypeUISpecial = nameof(ButtonTipsBattleTypeUISpecial);
    public const string ButtonTipsTownUiBountyUI = nameof(ButtonTipsTownUiBountyUI);
    public const string ButtonTipsTownUiPay = nameof(ButtonTipsTownUiPay);
}
