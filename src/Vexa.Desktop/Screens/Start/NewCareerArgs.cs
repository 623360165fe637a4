namespace Vexa.Desktop.Screens.Start;

/// <summary>The career as it is planned so far, for the pages that the front door leads to.</summary>
public sealed record NewCareerArgs(CareerPlan Plan) : INavigationArgs;
