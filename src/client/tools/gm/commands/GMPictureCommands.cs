/*
 * Commands for trying out what the player sees and hears: effects, quality, fog, frame rate,
 * spines, models, light and music. Most set a flag in SystemConfig or call one manager and are
 * done. Two things are remembered between commands: the models put into the world, and the id of
 * the one spine on trial, which "spine" and the three numbered spine commands share, so that each
 * replaces the other's.
 */
using Quality = Game.GameLevelManager.LODLevel;

namespace Game;

/// <summary>What is drawn and heard: effects, quality, fog, frames, models on trial.</summary>
internal static class GMPictureCommands
{
    /// <summary>
    /// The effect that TrySpine plays; its callers vary only the root and the depth.
    /// </summary>
    private const int TrialFX = 3903;

    /// <summary>Metres around the role in which models on trial stand.</summary>
    private const int TrialRoom = 5;

    /// <summary>
    /// Oldest first: AddModel appends and "modelremove" takes from the front. The commands can only
    /// destroy models that are listed here.
    /// </summary>
    private static readonly List<ActorModel> testModels = [];
    /// <summary>
    /// What the last play returned, zero before the first one. It is needed to delete that spine
    /// before the next is played.
    /// </summary>
    private static int spine_uuid;

    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["fx"] = static line => line.Switch(static isOn => SystemConfig.IsFXOn = isOn),
        ["pp"] = static line => line.Switch(static isOn => SystemConfig.IsPostProcessOn = isOn),
        ["headinfo"] = static line => line.Switch(static isOn => SystemConfig.IsHeadInfoOn = isOn),
        ["ref"] = static line => line.Switch(static isOn => SystemConfig.IsRefenenceControlOn = isOn),
        ["fxclose"] = static _ => CloseMonstersFX(),
        ["lod"] = static line =>
        {
            // The name level is bound only for 1, 2 and 3, so the last arm of the switch below can
            // only mean 3. Other numbers leave the quality alone.
            if (line.Number(0) is >= 1 and <= 3 and var level)
            {
                GameLevelManager.SetGameQuality(level switch { 1 => Quality.Normal, 2 => Quality.Better, _ => Quality.Excellent }, false);
            }
        },
        ["fog"] = SetFog,
        ["fps"] = static line =>
        {
            // A number is tried first: "fps 30" sets that rate and returns, so that only words
            // such as "on" and "off" reach the switch.
            if (int.TryParse(line.Rest, out var rate))
            {
                FPSManager.Instance.SetFPS(rate);
                return;
            }
            line.Switch(static isOn =>
            {
                // The flag changes first, so that ResetFPS runs with the new value in place.
                SystemConfig.IsTargetFrameRateOn = isOn;
                FPSManager.Instance.ResetFPS();
            });
        },
        ["adfps"] = static line => line.Switch(static isOn => UIUtils.AdvancedFPS?.SceneObject.SetActive(isOn)),
        ["playfxout"] = static line => ClientGMManager.Instance.fxout_id = line.Number(0),
        ["playfx"] = static line =>
        {
            // Raised before the effect is played, and left at this level by the command
            // afterwards.
            RenderQuality.MaximumShaderLevel = Quality.Excellent;
            FXManager.Instance.PlayFXOfDisplay(line.Number(0), EntityWorld.Instance.ActSelf?.FixTransform, Vector3.Zero, Quaternion.Identity);
        },
        ["spineout"] = static line => ClientGMManager.Instance.spineout_ids = line.Rest,
        ["spine"] = static line =>
        {
            // The old spine has to go first, because the next line overwrites the only id by which
            // it can be deleted.
            FXSpineManager.Instance.DeleteSpine(spine_uuid, true);
            spine_uuid = FXSpineManager.Instance.PlaySpine(line.Number(0), UINodesManager.TopUIRoot, "", 14000);
        },
        ["01spine"] = static _ => TrySpine(UINodesManager.NormalUIRoot!, 1998),
        ["02spine"] = static _ => TrySpine(UINodesManager.NormalUIRoot!, 1996),
        ["03spine"] = static _ => TrySpine(UINodesManager.MiddleUIRoot, 2900),
        ["refreshmat"] = static _ => RefreshMaterial(),
        ["testlight"] = static _ => TestLight(),
        ["checkrt"] = static _ =>
        {
            Log.Info($"CamerasMgr.Camera2RTCommon.targetTexture is {(CamerasMgr.Camera2RTCommon.TargetTexture == null ? "null" : "normal")}");
            Log.Info($"RTManager.Instance.RTCommon is {(RTManager.Instance.RTCommon == null ? "null" : "normal")}");
        },
        ["resolution01"] = static line => UIUtils.SetHardwareResolution(int.Parse("01" + line.Rest)),
        ["resolution02"] = static _ => Log.Info($"{Screen.Height}\n{Screen.Width}"),
        ["resolution03"] = static _ => EventDispatcher.Broadcast(InputManager.EventNames.HardwareResolutionChange),
        ["modelcreate"] = static line =>
        {
            // Destroy comes before Clear; an emptied list would leave the old models standing with
            // nothing to find them by.
            testModels.ForEach(static model => EngineObject.Destroy(model));
            testModels.Clear();
            // "modelcreate 1001 3" makes three attempts with model 1001. Fewer may appear, since
            // AddModel adds nothing when it gets no model.
            for (var i = 0; i < line.Number(1); i++)
            {
                AddModel(line.Number(0));
            }
        },
        ["modeladd"] = static line => AddModel(line.Number(0)),
        ["modelremove"] = static _ =>
        {
            // Takes the oldest model; with an empty list the pattern does not match and nothing
            // happens.
            if (testModels is [var first, ..])
            {
                testModels.RemoveAt(0);
                EngineObject.Destroy(first);
            }
        },
        ["canvasup"] = static _ => EngineObject.FindObjectsOfType<Canvas>().ForEach(static canvas => Layout.Rebuild(canvas.RectTransform)),
        ["bgm"] = static line =>
        {
            // Without an id the music stays as it is.
            if (line.Rest.Length > 0)
            {
                SoundManager.Instance.PlayBGMByID(line.Number(0));
            }
        },
    };

    private static void SetFog(GMLine line)
    {
        // Works on the scene that is active now; other scenes keep their own fog.
        var settings = Scenes.Active.Settings;
        // The number of words must fit as well: "fog near 5" sets the start to 5, while "fog near"
        // alone matches no case and changes nothing.
        switch (line.Words)
        {
            case ["on"]:
                settings.Fog = true;
                break;
            case ["off"]:
                settings.Fog = false;
                break;
            case ["near", _]:
                settings.FogStart = line.Decimal(1);
                break;
            case ["far", _]:
                settings.FogEnd = line.Decimal(1);
                break;
            // Sets all four values at once, a red fog from 1 to 10. The former values are not
            // kept, so "off" hides this fog but does not bring the old one back.
            case ["test1"]:
                (settings.Fog, settings.FogStart, settings.FogEnd, settings.FogColor) = (true, 1, 10, Color.Red);
                break;
        }
    }

    private static void CloseMonstersFX()
    {
        // Leaving out monsters without an actor is what permits the "!" in the loop. Only monsters
        // present now are treated; those that come later show their effects.
        foreach (var monster in EntityWorld.Instance.GetEntities<EntityMonster>().Values.Where(static monster => monster.Actor != null))
        {
            monster.Actor!.FixTransform.GetComponentsInChildren<ActorFX>(true).ForEach(static effect => effect.SceneObject.SetActive(false));
        }
    }

    /// <summary>
    /// Shows the trial effect under the given root and depth in place of the last spine, and stores
    /// the new id so that the next command can remove it.
    /// </summary>
    private static void TrySpine(Transform root, int depth)
    {
        FXSpineManager.Instance.DeleteSpine(spine_uuid, true);
        spine_uuid = FXSpineManager.Instance.ReplaySpine(spine_uuid, TrialFX, root, "TownUI", depth);
    }

    private static void RefreshMaterial()
    {
        // OfType drops empty slots and Distinct keeps a shared material once: ten renderers with
        // one material count as one.
        var materials = EngineObject.FindObjectsOfType<Renderer>().SelectMany(static renderer => renderer.SharedMaterials).OfType<Material>().Distinct().ToList();
        Log.Info("RefreshMaterial, count = " + materials.Count);
        foreach (var material in materials)
        {
            // Swaps a shader for the one ShaderManager holds under the same name. If there is no
            // manager or no such shader, the material keeps what it wears.
            if (material.Shader is { } worn && ShaderManager.Instance?.FindShader(worn.Name) is { } shader)
            {
                material.Shader = shader;
            }
        }
    }

    private static void TestLight()
    {
        // Found by its name in the scene. If it is missing, the first message says so and nothing
        // else happens.
        var light = SceneObject.Find("scenelight");
        Tell("testlight: light find = " + (light != null));
        if (light != null && light.GetComponent<Light>() is { } lamp)
        {
            // Told before the lamp is switched on, so the message shows the state in which it was
            // found.
            Tell("testlight: light enable = " + lamp.Enabled);
            lamp.Enabled = true;
        }
    }

    /// <summary>
    /// Writes to the log and also shows the words on the screen, where they can be read without a
    /// console.
    /// </summary>
    private static void Tell(string words)
    {
        Log.Info(words);
        Toast.Show(words);
    }

    private static void AddModel(int id)
    {
        // Needs both a model for the id and the own role as the centre to place it around.
        if (ModelPool.Instance.Get(id) is not { } model || EntityWorld.Instance.ActSelf is not { } self)
        {
            return;
        }
        // The upper bound of Next is excluded, so both offsets are whole numbers from -5 to 4: for
        // a role at x = 10 the model stands between 5 and 14. The height is the role's own.
        var away = new Vector3(Random.Shared.Next(-TrialRoom, TrialRoom), 0, Random.Shared.Next(-TrialRoom, TrialRoom));
        model.Transform.Position = self.FixTransform.Position + away;
        model.SceneObject.SetActive(true);
        testModels.Add(model);
    }
}
