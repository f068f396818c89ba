namespace Game;

/// <summary>The bar: everything that a load does counts in units, and it is over when all are done.</summary>
public partial class Loading
{
    public void PreloadFinish(int count)
    {
        LoadingRes.finish_resource_num += count;
        PreloadFinishUpdate();
    }

    /// <param name="loaded_precent">from 0 to 1, as the one below</param>
    public void PreloadSceneChange(float loaded_precent) => Credit(loaded_precent, ResWeight.weight_mainscene, ref scene_loaded_num);

    public void PreloadAsyncReleaseChange(float release_percent) => Credit(release_percent, ResWeight.weight_async_release, ref async_release_num);

    public void PreloadFinishUpdate()
    {
        var total = LoadingRes.total_resource_num;
        SetLoadingPercentage(total < 1 ? 1 : (float)LoadingRes.finish_resource_num / total);
        if (!IsPreloadResourceOn || LoadingRes.finish_resource_num < total)
        {
            return;
        }
        TimerHeap.DelTimer(action_allResource_loaded_timer_id);
        action_allResource_loaded_timer_id = TimerHeap.AddTimer(CompletionTime, 0, () =>
        {
            action_allResource_loaded_timer_id = 0;
            action_allResource_loaded?.Invoke();
        });
    }

    public void SetLoadingPercentage(float percent)
    {
        if (isCurrentHasLoading)
        {
            LoadingUIView.SetProgressInSmooth(percent);
        }
    }

    private void PlanMainScene()
    {
        LoadingRes.total_resource_num += ResWeight.weight_mainscene;
        scene_loaded_num = 0;
    }

    /// <summary>Reports that fall behind or repeat themselves don't move the bar.</summary>
    private void Credit(float part, int weight, ref int credited)
    {
        var done = (int)(part * weight);
        if (done > credited)
        {
            LoadingRes.finish_resource_num += done - credited;
            credited = done;
            PreloadFinishUpdate();
        }
    }
}
