using Game;
using Play;
using SkiaSharp;

namespace ViewGallery;

/// <summary>Saves the town with and without each effect on the screen and on the role, and finds those that change nothing.</summary>
internal sealed class ScreenEffects(EngineHost host, Person player, Action closeWindows, string folder)
{
    /// <summary>The least difference that a player sees, as a mean over the picture; a colour goes from 0 to 255.</summary>
    private const double Visible = 0.2;

    /// <summary>The shader that doesn't compile, as the log names it.</summary>
    public const string Refused = "'Refused'";

    private static readonly Dictionary<string, Action<PostProcessManager>> Effects = new()
    {
        ["bloom"] = static manager => manager.EnableBloom(true),
        ["lightning"] = static manager =>
        {
            manager.EnableLightning(true, 0);
            Find<MobileBloom>().Circle1 = 0;
        },
        ["pull"] = static manager => manager.EnableMotionBlurSimple(true, EntityWorld.Instance.EntSelf.Actor.FixTransform.Position),
        ["dead"] = static manager => manager.EnableFullScreenGray(true),
        ["blur"] = static manager => manager.EnableBlurBlurry(true),
        ["blur_growing"] = static manager => manager.EnableBGBlurFadeIn(true),
        ["blur_turning"] = static manager => manager.EnableCameraRotateBlurCulling(true, 3),
        ["blur_rounds"] = static _ => Add<MobileBlur>().iterations = 3,
        ["blur_noisy"] = static _ => Add<MobileBlurNoise>(),
        ["heat"] = static manager => manager.EnableScreenHeatDistortion(true),
        ["film"] = static manager => manager.EnableHolywood(true),
        ["corners"] = static manager => manager.EnableVignette(true),
        ["fused"] = static manager => manager.EnableRoleConversion(true),
        ["faded"] = static _ => Add<PP_Desaturate>(),
        ["edges"] = static _ => Add<PP_Antialiasing>(),
        ["edges_fine"] = static _ => Add<PP_Antialiasing>().mode = AAMode.FXAA3Console,
        ["frost"] = static manager => manager.EnableScreenFrost(true, true),
        ["water"] = static manager => manager.EnableScreenWater(true, true),
        ["fog"] = static manager => manager.EnableScreenFog(true, true),
        ["vortex"] = static _ => Add<ScreenVortex>(),
        ["scene_change"] = static _ => FXManager.Instance.ChangeScenePlay(),
        ["motion"] = static manager => manager.EnableRenderManager(true),
        ["waking"] = static _ => CamerasMgr.OpenEye(),
        ["fuzzy"] = static _ => CamerasMgr.MainCameraRoot.SceneObject.AddComponent<CameraFuzzy>(),
        ["outlined"] = static _ =>
        {
            LayerSystem.SetGameObjectLayer(Role.FixGameObject, "Player", LayerSystem.IgnoreLayerType.FX);
            CamerasMgr.MainCameraRoot.SceneObject.AddComponent<PlayerOutLine>();
        },
        ["focus"] = static _ => CamerasMgr.MainCameraRoot.SceneObject.AddComponent<DepthOfFieldOfUI>(),
        ["flash"] = static _ =>
        {
            foreach (var image in EngineObject.FindObjectsOfType<Image>())
            {
                var light = XUtility.AddMissingComponent<AutoFlashLight>(image.SceneObject);
                (light.TimeOnce, light.Interval) = (1, 1);
                light.ShowEffect(true);
            }
        },
        ["role_frozen"] = static _ => Play(95),
        ["role_burning"] = static _ => Play(97),
        ["role_burnt"] = static _ => Play(98),
        ["role_unstoppable"] = static _ => Play(93),
        ["role_beam"] = static _ => Role.Switch2Disintegrate(false),
        ["role_hologram"] = static _ => Role.Switch2Hologram(),
        ["role_chosen"] = static _ => ShaderEffectUtils.SetOutlineStatus(Role.FixGameObject, LuminousOutline.Status.Selected),
        ["role_recoloured"] = static _ => ShaderEffectUtils.SetHSV(Role.FixGameObject, [120, 1, 1]),
        ["role_of_air"] = static _ => ShaderEffectUtils.SetMeshRenderToLayerFXDistortion(Role.FixGameObject),
    };

    /// <summary>What was found to do nothing.</summary>
    public IEnumerable<string> Visit()
    {
        player.WaitFor("the town behind its chapter's card", () => player.Find("ChapterUI") is null);
        UIManagerControl.Instance.OpenUI("TownUI"); // a view that was looked at before may have hidden it
        GameLevelManager.SetGameQuality(GameLevelManager.LODLevel.TopEffectHidden, false);
        (SystemConfig.PP_BloomOn, SystemConfig.PP_MotionBlurOn, SystemConfig.IsOutlineStatusOn) = (true, true, true);
        foreach (var (name, begin) in Effects)
        {
            if (!IsSeen(name, begin) && !IsSeen(name, begin)) // the first time it may still be loading
            {
                yield return $"the screen effect '{name}' changes nothing";
            }
        }
        var (difference, lines) = RefuseShader();
        if (difference < Visible || lines != 1)
        {
            yield return $"a role whose shader the device refuses differs by {difference} from none, and {lines} lines tell of it";
        }
    }

    private bool IsSeen(string name, Action<PostProcessManager> begin)
    {
        closeWindows(); // good news may have come up meanwhile
        End();
        begin(PostProcessManager.Instance!);
        player.Step(name.StartsWith("role", StringComparison.Ordinal) ? 25 : name == "scene_change" ? 50 : 4);
        var with = Save(name);
        End();
        return Difference(with, Save(name + "_off")) >= Visible;
    }

    /// <summary>Dresses the role in a shader that doesn't compile.</summary>
    private (double FromNobody, int Lines) RefuseShader()
    {
        End();
        var refused = new Shader(Refused.Trim('\''), new ShaderPass("nonsense", "nonsense"));
        var renderers = Role.FixGameObject.GetComponentsInChildren<SkinnedMeshRenderer>();
        var usual = renderers.ConvertAll(static renderer => renderer.SharedMaterials);
        var lines = 0;
        Log.Received += Count;
        renderers.ForEach(renderer =>
            renderer.SharedMaterials = Array.ConvertAll(renderer.SharedMaterials, m => m is null ? null : new Material(m) { Shader = refused }));
        player.Step(4);
        var with = Save("role_refused");
        renderers.ForEach(static renderer => renderer.Enabled = false);
        var difference = Difference(with, Save("role_refused_off"));
        Log.Received -= Count;
        for (var i = 0; i < renderers.Count; i++)
        {
            (renderers[i].SharedMaterials, renderers[i].Enabled) = (usual[i], true);
        }
        return (difference, lines);

        void Count(LogKind kind, string text, string stack) => lines += text.Contains(Refused, StringComparison.Ordinal) ? 1 : 0;
    }

    private static ActorSelf Role => (ActorSelf)EntityWorld.Instance.EntSelf.Actor;

    private static void Play(int effect) => FXManager.Instance.PlayFX(effect, Role.FixTransform, Vector3.Zero, Quaternion.Identity);

    private static T Add<T>() where T : PostProcessBase
    {
        var effect = CamerasMgr.MainCameraRoot.SceneObject.AddComponent<T>();
        effect.Initialization();
        return effect;
    }

    private static T Find<T>() where T : Component => CamerasMgr.MainCameraRoot.GetComponent<T>()!;

    private static void End()
    {
        foreach (var effect in (Behaviour[])[.. CamerasMgr.MainCameraRoot.SceneObject.GetComponents<ICameraEffect>().OfType<Behaviour>(), .. Role.FixGameObject.GetComponents<PostProcessBase>()])
        {
            effect.Enabled = false;
        }
        EngineObject.FindObjectsOfType<AutoFlashLight>().ForEach(static light => light.ShowEffect(false));
        PostProcessManager.Instance.EnableRoleConversion(false);
        FXManager.Instance.DeleteFXs();
        ShaderEffectUtils.SetOutlineStatus(Role.FixGameObject, LuminousOutline.Status.Normal);
        ShaderEffectUtils.SetHSV(Role.FixGameObject, []);
    }

    private string Save(string name)
    {
        var file = Path.Combine(folder, $"screen_{name}.png");
        host.SavePicture(file);
        return file;
    }

    private static double Difference(string one, string other)
    {
        using var a = SKBitmap.Decode(one);
        using var b = SKBitmap.Decode(other);
        return a.Pixels.Zip(b.Pixels, static (p, q) => Math.Abs(p.Red - q.Red) + Math.Abs(p.Green - q.Green) + Math.Abs(p.Blue - q.Blue)).Average() / 3;
    }
}
