namespace Game;

/// <summary>What the server tells the player.</summary>
public class ServerTipDialogUIViewModel : TopDialogViewModel<ServerTipDialogUIViewModel>;
