/*
 * Beam puts copies of one dissolving material on a model and lets a routine move their amount for
 * two seconds. Coming in, it falls from 1 to 0 and the model gets its own materials back; going
 * out, it rises and the copies stay until the next Beam or OnDisable.
 */
using System.Collections;

namespace Game;

/// <summary>Lets a person appear out of light or fall to it. Who has come looks as before when it is over.</summary>
public class BeamController() : PostProcessBase(ShaderManager.Disintegrate)
{
    private const string BeanName = "beam";

    /// <summary>Seconds.</summary>
    private const float EffectLength = 2;

    /// <summary>Nothing at all is left.</summary>
    private const float BeyondAll = 1.01f;

    private readonly BorrowedLook look = new();
    private Texture? m_texBean;
    private Routine? running;

    public List<Material> EffectMaterials { get; } = [];

    public void Beam(Transform tran, bool isIn)
    {
        Initialization();
        if (Material is not { } template)
        {
            return;
        }
        // The old routine has to stop first: at its end it would take away the new look.
        StopRoutine(running);
        look.GiveBack();
        template.SetTexture(ShaderPIDManager._NoiseTex, ShaderEffectUtils.SafeCreateTexture(ref m_texBean, BeanName));
        // Colour and noise go into the template before Take, which copies it.
        template.SetColor(ShaderPIDManager._DissolveColor, Color.White with { A = isIn ? 0 : 1 });
        look.Take(tran.SceneObject, template, EffectMaterials);
        running = StartRoutine(Animate(isIn));
    }

    protected override void OnDisable()
    {
        look.GiveBack();
        base.OnDisable();
    }

    private IEnumerator Animate(bool isIn)
    {
        for (var left = EffectLength; left > 0; left -= FrameClock.DeltaTime)
        {
            // With 0.5 seconds left the amount is 0.25 on the way in and 0.75 on the way out.
            SetMaterialParms(isIn ? left / EffectLength : 1 - left / EffectLength);
            yield return null;
        }
        // The loop stops short of its end value, so that is written here.
        SetMaterialParms(isIn ? 0 : BeyondAll);
        if (isIn)
        {
            look.GiveBack();
        }
    }

    private void SetMaterialParms(float amount) =>
        EffectMaterials.ForEach(material => material.SetFloat(ShaderPIDManager._DisintegrateAmount, amount));
}
