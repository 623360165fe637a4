namespace Vexa.Game.Core;

/// <summary>The career's compound operations, each of which strings together calls into several engines.</summary>
public static partial class VexaEngine
{
    /// <summary>Makes the save store ready and opens the slot that was used last.</summary>
    public static void Init(GameType type)
    {
        DataContainer container = DataContainer.Instance;
        container.Type = type;
        container.DataSaver.Init();
        container.CheckListGameSaves();
        container.DataSaver.SetCurrentGameId(container.GetLastGameSaveId());
        Logger.Log("Vexa Engine is init!");
    }

    public static bool IsDesktop() => true;
}
