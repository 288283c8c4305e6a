using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>HP+20; for the Ralbrino sisters any cheer will do.</summary>
public sealed class qBP03_100 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VirvanelHpBonus(card, host)];

    sealed class VirvanelHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;

        protected override void Add(ContinuousEffectContext context)
        {
            base.Add(context);
            if (CardNames.Is(Host, ["Relquara Ralbrino", "Dekkorin Ralbrino"])) context.AddNumeric(ArtsCost.AllColorlessKey, 1);
        }
    }
}
