/*
 * Names the numbers by which rows of guides and steps say what begins a guide, what a step shows,
 * what ends it and how it holds the player. They are compared with columns of the tables, so a
 * value can only change together with the data. The helpers sort the trigger types into those of a
 * fight and the rest, and split a lock mode into locking and slowing.
 */
using GameData;

namespace Game;

public partial class GuideManager
{
    /// <summary>What begins a guide.</summary>
    public static class TriggerType
    {
        /// <summary>
        /// ListenToTriggers has no event for it; such a guide is begun by its id through
        /// TriggerPassOfLogic.
        /// </summary>
        public const int Logic = 0;
        public const int Level = 1;
        public const int Task = 2;
        public const int InstanceOfTime = 3;
        public const int EnterInstance = 4;
        public const int InstanceOfSkill = 5;
        public const int InstanceOfDie = 6;
        public const int InstanceOfBorn = 7;
        public const int RuneInlayFull = 8;
        public const int InstanceOfPetCDOK = 9;
        public const int PetUpStarOn = 10;
        public const int PetActivateOn = 11;
        public const int EquipCombineOn = 12;
        public const int InstanceOfBossTired = 13;
        public const int Instance_GuideFinished = 14;
        /// <summary>
        /// Like Task, it may be queued while its preceding guide is still missing.
        /// </summary>
        public const int NoInstance_GuideFinished = 15;
        /// <summary>
        /// Triggered within an instance, yet not a type of the fight below, so its preceding guide
        /// must be complete before it is queued.
        /// </summary>
        public const int InstanceWin = 16;
        public const int BountyExistProduction = 17;
        public const int InstanceExit = 18;
        public const int EndNav = 19;

        /// <summary>One of the gifts for levels and days (its numbers) can be taken.</summary>
        public const int GiftWaiting = 20;

        /// <summary>It belongs to a fight and ends with it. So does one that is no longer in the table.</summary>
        public static bool IsInstanceTriggerType(int group) =>
            GameTables.Instance.Row<Guide>(group) is not
            {
                // The two negations cancel out: a listed type gives true, InstanceWin gives false,
                // and a missing row gives true because null does not match the inner pattern.
                triggerType: not (InstanceOfTime or EnterInstance or InstanceOfSkill or InstanceOfDie or InstanceOfBorn
                or InstanceOfPetCDOK or InstanceOfBossTired or Instance_GuideFinished)
            };
    }

    public static class StepType
    {
        public const int Finger_None = 1;
        public const int Finger_InstructionRole = 2;
        public const int InstructionRole = 3;
        public const int SystemOpen = 4;
        public const int WidgetsOff = 5;
        public const int WidgetsOn = 6;
        public const int Finger_InstructionBubble = 7;
        public const int InstructionBubble = 8;
        public const int Spine = 9;
        public const int SkillOpenInBattle = 10;
        public const int ImageShow = 11;
    }

    /// <summary>What ends a step.</summary>
    public static class StepSuccessMode
    {
        public const int TriggerButton = 1;
        public const int ClickAll = 2;
        /// <summary>
        /// Reported when the talk closes, not when it opens.
        /// </summary>
        public const int TalkUIOpen = 3;
        public const int TaskFinish = 4;
        public const int AutomaticTime = 5;
    }

    /// <summary>
    /// One number holds two independent choices: 1 locks, 3 slows, 4 does both and 2 neither.
    /// </summary>
    public static class LockMode
    {
        public const int InInstanceLockScreen = 1;
        public const int NoLockScreen = 2;
        public const int InInstanceSlow = 3;
        public const int InInstanceLockScreenAndSlow = 4;

        /// <summary>
        /// A missing step does not lock, so callers may pass the result of a search directly.
        /// </summary>
        public static bool IsLockScreen(GuideStep? step) => step is { lockMode: InInstanceLockScreen or InInstanceLockScreenAndSlow };

        public static bool IsSlow(GuideStep? step) => step is { lockMode: InInstanceSlow or InInstanceLockScreenAndSlow };
    }
}
