using VeskaTcg.Engine.Core;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client.Game;

public sealed class MainPhaseRulesTests
{
    const string Debut = "qSD01-003";       // Celvanti Fastrova, 80 HP
    const string First = "qSD01-005";       // 150 HP
    const string Second = "qSD01-007";      // 180 HP
    const string OtherFirst = "qSD01-010";  // DOLu
    const string Spot = "qSD01-012";
    const string WhiteCheer = "qY01-001";
    const string GreenCheer = "qY02-001";

    readonly MatchTable table = new();

    Player Player => table.Local;

    [Theory]
    [InlineData(Debut, 0, true, null)]
    [InlineData(Spot, 0, true, null)]
    [InlineData(First, 0, true, "rules.only_debut_spot")]
    [InlineData(WhiteCheer, 0, true, "rules.not_veskamem")]
    [InlineData(Debut, 5, true, "rules.stage_full")]
    [InlineData(Debut, 5, false, "rules.back_full")]
    public void A_member_is_placed_at_the_end_of_the_back_row(string number, int back, bool center, string? refusal)
    {
        if (!center) Player.Stage.Center = null;
        for (var i = 0; i < back; i++) Player.Stage.Back.Add(MatchTable.NewMember(Player));
        var card = InHand(number);
        Assert.Equal(refusal is null ? null : Loc.T(refusal), MainPhaseActions.PlaceVeskamemError(Player, card));
        Assert.Equal(refusal is null, MainPhaseActions.PlaceVeskamem(Player, card));
        Assert.Equal(refusal is not null, Player.Hand.Cards.Contains(card));
        if (refusal is null) Assert.True(Player.Stage.Back[^1] is { PlacedOnStageThisTurn: true } placed && placed.TopCard == card && card.FaceUp);
    }

    [Theory]
    [InlineData(Debut, First, 0, null)]
    [InlineData(First, First, 0, null)]
    [InlineData(First, Second, 170, null)]
    [InlineData(First, Second, 180, "rules.hp_below_damage")]
    [InlineData(Debut, Second, 0, "rules.bad_level_jump")]
    [InlineData(Debut, Debut, 0, "rules.no_bloom_to_debut")]
    [InlineData(Debut, Spot, 0, "rules.spot_no_bloom_out")]
    [InlineData(Spot, First, 0, "rules.spot_no_bloom_in")]
    [InlineData(Debut, OtherFirst, 0, "rules.same_name")]
    public void A_member_blooms_one_level_at_a_time(string from, string to, int damage, string? refusal)
    {
        var member = MatchTable.NewMember(Player, from);
        member.DamageTaken = damage;
        Player.Stage.Center = member;
        var card = InHand(to);
        Assert.Equal(refusal is null ? null : Loc.T(refusal, card.Definition.Hp ?? 0, damage),
            MainPhaseActions.BloomError(Player, member, card, isPlayerFirstTurn: false));
        Assert.Equal(refusal is null, MainPhaseActions.Bloom(Player, member, card, isPlayerFirstTurn: false));
        Assert.Equal((refusal is null, damage), (member.TopCard == card, member.DamageTaken));
        if (refusal is null) Assert.Equal(Loc.T("rules.already_bloomed"), MainPhaseActions.BloomError(Player, member, InHand(Second), false));
    }

    [Fact]
    public void On_a_players_first_turn_nobody_blooms_whoever_has_just_arrived()
    {
        var member = Player.Stage.Center!;
        member.PlacedOnStageThisTurn = true;
        var card = InHand(First);
        Assert.Equal(Loc.T("rules.no_bloom_first_turn"), MainPhaseActions.BloomError(Player, member, card, isPlayerFirstTurn: true));
        Assert.Equal(Loc.T("rules.entered_this_turn"), MainPhaseActions.BloomError(Player, member, card, isPlayerFirstTurn: false));
    }

    [Fact]
    public void A_collab_turns_the_decks_top_card_into_veska_power()
    {
        var back = MatchTable.NewMember(Player);
        Player.Stage.Back.Add(back);
        var top = Player.Deck.Cards[^1];
        Assert.Same(top, MainPhaseActions.Collab(Player, back));
        Assert.True(Player.Stage.Collab == back && Player.VeskaPower.Cards.Single() == top && !top.FaceUp);
        Player.Stage.Collab = null;
        Player.Stage.Back.Add(back);
        Assert.Equal(Loc.T("rules.collab_used"), MainPhaseActions.CollabError(Player, back));
    }

    [Theory]
    [InlineData(null, WhiteCheer)]
    [InlineData(null, WhiteCheer, GreenCheer)]
    [InlineData("rules.needs_cheer")]
    public void The_center_pays_for_a_baton_pass(string? refusal, params string[] cheers)
    {
        var back = MatchTable.NewMember(Player);
        Player.Stage.Back.Add(back);
        foreach (var cheer in cheers) Player.Stage.Center!.Attached.Add(MatchTable.Card(cheer, Player));
        Assert.Equal(refusal is null ? null : Loc.T(refusal, 1), MainPhaseActions.BatonPassError(Player, back, table.State));
        back.Resting = true;
        Assert.Equal(Loc.T("rules.veskamem_resting"), MainPhaseActions.BatonPassError(Player, back, table.State));
    }

    [Fact]
    public void A_skill_without_an_ability_is_paid_with_the_top_of_the_veska_power()
    {
        var skill = new CardSkillText { Kind = "oshi_skill", Name = "Encore", Cost = "-3" };
        for (var i = 0; i < 2; i++) Player.VeskaPower.PlaceOnTop(MatchTable.Card(Debut, Player));
        Assert.Equal(Loc.T("oshi.need_power", 3, 2), OshiSkills.UseError(Player, skill));
        Assert.Equal((0, 2), (OshiSkills.PayCost(Player, skill), Player.VeskaPower.Count));
        Player.VeskaPower.PlaceOnTop(MatchTable.Card(Debut, Player));
        Assert.Equal((3, 0), (OshiSkills.PayCost(Player, skill), Player.VeskaPower.Count));
        Assert.True(Player.OshiSkillUsedThisTurn && Player.Archive.Cards.TrueForAll(card => card.FaceUp));
        Assert.Equal(Loc.T("oshi.used_this_turn"), OshiSkills.UseError(Player, skill));
    }

    [Theory]
    [InlineData("[Once per turn] Usable when your center is downed", true)]
    [InlineData("usable WHEN you attack", true)]
    [InlineData("Draw 2 cards. Usable when you like", false)]
    public void A_skill_that_waits_for_its_moment_says_so_first(string text, bool reactive) =>
        Assert.Equal(reactive, OshiSkills.IsReactive(new() { Kind = "oshi_skill", Text = text }));

    [Theory]
    [InlineData(20, -10, 0, "HP +20  Arts -10")]
    [InlineData(-20, 0, 1, "HP -20  {0} -1")]
    [InlineData(0, 0, 0, "")]
    public void Bonuses_are_told_in_one_line(int hp, int arts, int cost, string text) =>
        Assert.Equal(string.Format(text, Loc.T("card.cost")), new Buffs(hp, arts, cost).Summary());

    CardInstance InHand(string number)
    {
        var card = MatchTable.Card(number, Player);
        Player.Hand.PlaceOnTop(card);
        return card;
    }
}
