namespace Vexa.Game.Core;

/// <summary>What the playoffs, which draw their days up one by one, need of a season.</summary>
public interface IGameDayCreator
{
    void AddNewGameDay(GameDay gameDay);
}
