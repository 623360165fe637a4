namespace Vexa.Desktop.Screens.Match;

/// <summary>A screen that has sent the coach into a match of its own and wants to know how it ended.</summary>
public interface IGameHost
{
    void OnGameFinished(BasketballGame game);
}
