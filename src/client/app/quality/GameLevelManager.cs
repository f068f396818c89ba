/*
 * Applies a quality level to the shader limit, particles, shadows, fog and the object "SceneFX",
 * and then broadcasts LODChanged. SetGameQuality is the way in for a full change, and its steps
 * can also be called alone. The level is kept in GameLevelVariable, which writes it to local
 * storage, while the questions about single effects compare thresholds with
 * RenderQuality.MaximumShaderLevel. SetGlobalMaximumLOD therefore has to run before anything that
 * asks them.
 */
namespace Game;

/// <summary>The quality level: shader detail, particles, shadows, fog and the scene's optional effects.</summary>
public static class GameLevelManager
{
    private const int HighestShaderLevel = 300;

    /// <summary>The current scene's object "SceneFX".</summary>
    private static SceneObject? go_scene_fx;

    /// <summary>Applies a level and keeps it for the next start.</summary>
    public static void SetGameQuality(int lod, bool init)
    {
        GameLevelVariable.LODLEVEL = lod;
        if (!SystemConfig.IsPostProcessOn)
        {
            // With post-processing off the requested level is not applied; the default of the
            // system configuration takes its place.
            lod = LODLevel.GetDefault();
        }
        // Comes before SetShadow, which on the first run reads the shader limit set here.
        SetGlobalMaximumLOD(lod);
        SetFXMaxParticles(lod);
        SetShadow(init);
        SetFog(lod);
        SetSceneFX(lod, false);
        EventDispatcher.Broadcast(ShaderEffectEvent.LODChanged);
    }

    public static void SetGlobalMaximumLOD(int lod)
    {
        GameLevelVariable.LODLEVEL = lod;
        // The limit stops at 300: Better stays 250, while TopEffectHidden, 1000, becomes 300.
        RenderQuality.MaximumShaderLevel = Math.Min(lod, HighestShaderLevel);
    }

    /// <summary>
    /// A level that is not listed leaves the number as it was.
    /// </summary>
    public static void SetFXMaxParticles(int lod) => GameLevelVariable.FXMaxParticles = lod switch
    {
        LODLevel.Normal => 10,
        LODLevel.Better => 50,
        LODLevel.Excellent or LODLevel.TopEffectHidden => 1000,
        _ => GameLevelVariable.FXMaxParticles,
    };

    public static void SetShadow(bool init)
    {
        if (init)
        {
            // The first run only records the state as the one to compare with; later runs refresh
            // the shadows.
            ShadowController.IsPreviousRealTimeShadowEnable = IsRealTimeShadowOn();
        }
        else
        {
            ShadowController.RefreshShadows();
        }
    }

    public static void SetFog(int lod)
    {
        // Every known level turns the fog on, and an unknown one leaves the scene's own setting
        // alone.
        if (LODLevel.IsKnown(lod))
        {
            Scenes.Active.Settings.Fog = true;
        }
    }

    public static void SetSceneFX(int lod, bool isLoadScene)
    {
        // A scene load forces a new search, because the kept object belongs to the scene before.
        // If nothing was found, the next call searches again.
        if (isLoadScene || go_scene_fx == null)
        {
            go_scene_fx = SceneObject.Find("SceneFX");
        }
        if (go_scene_fx != null && LODLevel.IsKnown(lod))
        {
            // Shown for 300 and 1000, hidden for 200 and 250.
            go_scene_fx.SetActive(lod >= LODLevel.Excellent);
        }
    }

    /// <summary>
    /// Normal, 200, already meets the threshold of 200.
    /// </summary>
    public static bool IsHitFXOn() => RenderQuality.MaximumShaderLevel >= GameLevelVariable.HitFX;

    public static bool IsRealTimeShadowOn() => RenderQuality.MaximumShaderLevel >= GameLevelVariable.RealTimeShadow;

    public static bool IsLuminousOutlineOn() => RenderQuality.MaximumShaderLevel >= GameLevelVariable.LuminousOutline;

    public static bool IsPostProcessReachQuality(int lod) =>
        SystemConfig.IsPostProcessOn && RenderQuality.MaximumShaderLevel >= lod;

    /// <summary>The number of a level is also the shader detail that it asks for.</summary>
    public static class LODLevel
    {
        public const int Normal = 200;
        public const int Better = 250;
        public const int Excellent = 300;
        public const int TopEffectHidden = 1000;

        /// <summary>
        /// A configured 2 gives 250 and 3 gives 300; any other number falls back to 200.
        /// </summary>
        public static int GetDefault() => SysConfigID.GetInt(SysConfigID.LODLevel) switch
        {
            2 => Better,
            3 => Excellent,
            _ => Normal,
        };

        public static bool IsKnown(int lod) => lod is Normal or Better or Excellent or TopEffectHidden;
    }

    public static class ResolutionNum
    {
        public const int High = 1920;
        public const int Middle = 1280;
        public const int Low = 960;
        public const string HighName = "1920";
        public const string MiddleName = "1280";
        public const string LowName = "960";
    }

    public static class GameLevelVariable
    {
        public const int HitFX = 200;
        public const int RealTimeShadow = 1000;
        public const int LuminousOutline = 1000;
        public const int MIN_PEOPLE_NUM = 0;
        public const int SHOW_PEOPLE_NUM = 50;
        public const int MAX_PEOPLE_NUM = 100;
        public const int REALLY_MAX_PEOPLE = 100;

        /// <summary>The most particles that one effect may have.</summary>
        public static int FXMaxParticles = 1000;

        private const int NotLoaded = -1;

        private static int _LODLEVEL = NotLoaded;
        private static int _PeopleNum = SettingManager.DEFAULT_PEOPLE_NUM;

        public static int LODLEVEL
        {
            get
            {
                // Storage is read on the first use only, and the default level serves if none was
                // saved. The mark -1 is not one of the levels, so it can't be taken for a loaded
                // one.
                if (_LODLEVEL == NotLoaded)
                {
                    _LODLEVEL = LocalStorage.GetInt(SettingManager.QualityOfLODName, LODLevel.GetDefault());
                }
                return _LODLEVEL;
            }
            set
            {
                // Memory and storage change together, so a level set before the first read is not
                // overwritten by the saved one.
                _LODLEVEL = value;
                LocalStorage.SetInt(SettingManager.QualityOfLODName, value);
            }
        }

        /// <summary>How many other players to show.</summary>
        public static int PeopleNum
        {
            get => _PeopleNum;
            // A negative number becomes 0, so -5 shows nobody.
            set => _PeopleNum = Math.Max(value, 0);
        }

        /// <summary>
        /// Makes the same choice as SetGameQuality: the kept level counts only with post-processing
        /// on.
        /// </summary>
        public static int GetRealLODLEVEL() => SystemConfig.IsPostProcessOn ? LODLEVEL : LODLevel.GetDefault();
    }
}
