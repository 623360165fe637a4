namespace Vexa.Desktop.Screens.Match;

/// <summary>Is told what the coach has picked.</summary>
public interface IStrategyPickerListener
{
    void OnStrategySelected(bool isMainStrategy, BasketballGameStrategy strategy);

    /// <param name="quarter">0 to 3, or all of them.</param>
    /// <param name="strategyIndex">A <see cref="BasketballTeam.RotationStrategy"/>.</param>
    void OnRotationStrategySelected(int quarter, int strategyIndex);
}
