using GameData;

namespace Game;

public partial class AssetManager
{
    /// <summary>Animation controllers of character models: one for battle and, for some, another in town.</summary>
    public static class AssetOfControllerManager
    {
        private const string TownSuffix = "_city";

        private static readonly Dictionary<string, AnimationController?> mapAssets = new();

        public static bool IsControllerHasCity(int modelId) => ActionOf(modelId) is { } action && IsKnown(action + TownSuffix);

        /// <summary>Null for a model without a row.</summary>
        public static string? GetControllerName(int modelId, bool inBattle)
        {
            var action = ActionOf(modelId);
            return !inBattle && action != null && IsKnown(action + TownSuffix) ? action + TownSuffix : action;
        }

        public static AnimationController? GetController(string name)
        {
            if (mapAssets.GetValueOrDefault(name) == null)
            {
                var path = FileSystem.GetPathOfController(name);
                mapAssets[name] = AssetOfNoPool.LoadAssetNowNoAB(path, typeof(AnimationController)) as AnimationController;
            }
            return mapAssets[name];
        }

        public static void SetController(Animator animator, int modelId, bool inBattle)
        {
            if (animator == null || (animator.Controller != null && !IsControllerHasCity(modelId)))
            {
                return;
            }
            if (GetControllerName(modelId, inBattle) is { } name)
            {
                animator.Controller = GetController(name);
            }
        }

        /// <summary>Controllers are small and stay for the whole run.</summary>
        public static void Clear()
        {
        }

        private static bool IsKnown(string name) => FileSystem.HasKey(name + FileSystem.key_suffix_controller);

        private static string? ActionOf(int modelId)
        {
            var action = modelId > 0 ? DataReader<AvatarModel>.Get(modelId)?.action : null;
            return string.IsNullOrEmpty(action) ? null : action;
        }
    }
}
