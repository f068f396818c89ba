namespace Game;

/// <summary>The tutorial. It has no steps yet, so its locks stay open.</summary>
public partial class GuideManager
{
    private static readonly string[] PausingViews = { "ChangeCareerSuccessUI", "PetObtainUI", "LevelUpUI", "UpgradeUI", "PVPUpUI" };

    public static readonly GuideManager Instance = new();

    /// <summary>While a step is young.</summary>
    public bool mintime_lock
    {
        get => GuideLocks.IsStepYoung;
        set => GuideLocks.IsStepYoung = value;
    }

    /// <summary>While the pointing finger moves.</summary>
    public bool finger_move_lock
    {
        get => GuideLocks.IsFingerMoving;
        set => GuideLocks.IsFingerMoving = value;
    }

    /// <summary>The current step forbids dragging lists.</summary>
    public bool uidrag_lock
    {
        get => GuideLocks.ForbidsDragging;
        set => GuideLocks.ForbidsDragging = value;
    }

    /// <summary>Task details open only by a click.</summary>
    public bool talk_desc_ui_lock
    {
        get => GuideLocks.HoldsTaskDetails;
        set => GuideLocks.HoldsTaskDetails = value;
    }

    /// <summary>Steps are under way: what would lead the player elsewhere waits.</summary>
    public bool guide_lock { get; set; }

    /// <summary>A step waits for the player: nobody talks to him meanwhile.</summary>
    public bool IsNPCEnterLock { get; set; }

    /// <summary>No step may start.</summary>
    public bool out_system_lock { get; set; }

    public bool IsGuideSystemPause(string uiName) => Array.IndexOf(PausingViews, uiName) >= 0;

    public void CheckQueue(bool ui_opened, bool isFromGodWeapon)
    {
    }

    /// <summary>What a step waits for has happened in the game, wherever the player looks.</summary>
    public void TriggerPassOfLogic(int step)
    {
    }

    /// <summary>The running tutorial counts as done.</summary>
    public void StopGuideOfFinish()
    {
    }

    public void CheckCurrentGuide()
    {
    }

    /// <summary>Ends the running step if it belongs to the instance that the player leaves.</summary>
    public void StopGuideIfInstance()
    {
    }

    public static class EventNames
    {
        public const string PauseGuideSystem = "GuideManager.PauseGuideSystem";
        public const string LockOffWaitNextGuide = "GuideManager.LockOffWaitNextGuide";

        /// <summary>The role has reached a level (int).</summary>
        public const string LevelUp = "GuideManager.LevelUp";
        public const string LevelNow = "GuideManager.LevelNow";
        /// <summary>The task (int).</summary>
        public const string TaskFinish = "GuideManager.TaskFinish";
        public const string OnEndNav = "GuideManager.OnEndNav";
        public const string InstanceExit = "GuideManager.InstanceExit";
        public const string InstanceWin = "GuideManager.InstanceWin";

        /// <summary>A pet's skill has cooled down.</summary>
        public const string InstanceOfActPoint = "GuideManager.InstanceOfActPoint";

        /// <summary>Seconds that the instance has run (int).</summary>
        public const string InstanceOfTime = "GuideManager.InstanceOfTime";

        /// <summary>Who casts (its row) and the skill. Mates are all on the player's side, the player's role as well.</summary>
        public const string MateCastSkill = "GuideManager.MateCastSkill";
        public const string MonsterCastSkill = "GuideManager.MonsterCastSkill";

        /// <summary>The monster's type, as the next.</summary>
        public const string MonsterBorn = "GuideManager.MonsterBorn";
        public const string MonsterDie = "GuideManager.MonsterDie";
        public const string BossEnterTired = "GuideManager.BossEnterTired";

        /// <summary>A pet (int) can get another star, or can be had.</summary>
        public const string PetUpStarOn = "GuideManager.PetUpStarOn";
        public const string PetActivateOn = "GuideManager.PetActivateOn";
    }
}
