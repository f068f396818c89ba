namespace Game;

/// <summary>Trouble with the connection, and what the player can do about it.</summary>
public class NetworkDialogUIViewModel : TopDialogViewModel<NetworkDialogUIViewModel>;
