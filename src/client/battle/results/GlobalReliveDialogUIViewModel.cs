namespace Game;

/// <summary>The question whether the fallen want to get up, also over a screen that loads.</summary>
public class GlobalReliveDialogUIViewModel : TopDialogViewModel<GlobalReliveDialogUIViewModel>;
