namespace Game;

public partial class GuideManager
{
    public static class EventNames
    {
        public const string PauseGuideSystem = "GuideManager.PauseGuideSystem";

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
        public const string RuneInlayFull = "GuideManager.RuneInlayFull";

        /// <summary>The piece (int).</summary>
        public const string EquipCombineOn = "GuideManager.EquipCombineOn";
        public const string BountyExistProduction = "GuideManager.BountyExistProduction";

        // Between the guide, its view and the buttons that it points at.
        public const string NextStep = "GuideManager.NextStep";
        public const string StepBegin = "GuideManager.StepBegin";
        public const string StepSuccess = "GuideManager.StepSuccess";
        public const string TriggerFocusWidget = "GuideManager.TriggerFocusWidget";
        public const string BroadOfEndGuide = "GuideManager.BroadOfEndGuide";
        public const string ResetGuideUI = "GuideManager.ResetGuideUI";
        public const string ResetInvalidClick = "GuideManager.ResetInvalidClick";
    }
}
