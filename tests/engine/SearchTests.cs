namespace Zuvanta.Engine.Tests;

/// <summary>The fast search against the plain one.</summary>
public class SearchTests
{
    [Fact]
    public void FastSearchValuesEveryActionLikeThePlainOne()
    {
        var player = new CMCPlayer { Playouts = 20, Utility = default };
        var actions = new ulong[48];
        int compared = 0;
        for (uint seed = 0; seed < 60; seed++)
        {
            var state = new CFullState(TestRules.Match(), seed);
            while (state.State != GameState.GameOver)
            {
                int count = state.GetActions(actions);
                var legal = actions.AsSpan(0, count);
                if (count > 1)
                {
                    int[] fast = new int[count], plain = new int[count];
                    player.TryPlainly(in state, 5, legal, plain);
                    player.TryFast(in state, 5, legal, fast);
                    Assert.Equal(plain, fast);
                    compared++;
                }
                state.MakeAction(player.ChooseAction(in state));
            }
        }
        Assert.True(compared > 500);
    }
}
