/*
 * Lists each tile once, since the higher half starts at the lower one: "1_0" never occurs, only
 * "0_1".
 */
#include "records/Dominoes.h"

void addDominoes(AssetList& assets) {
    for (char low = '0'; low <= '6'; ++low)
        for (char high = low; high <= '6'; ++high) assets.add({std::string{low, '_', high}, cardback.width, cardback.height});
    assets.add(cardback);
    assets.add(Asset::sound, tileFlipSound);
}
