// packs BRAND FOLDER    draws what is shipped with the brand's client and says where it lies
#include "media/packs/PackStore.h"

#include <iostream>

int main(int count, char** words) {
    if (count != 3) {
        std::cerr << "packs BRAND FOLDER\n";
        return 2;
    }
    if (!brandOf(words[1]).skins) {
        std::cerr << words[1] << " has no screens. These brands have:";
        for (const Brand& brand : brands())
            if (brand.skins) std::cerr << ' ' << brand.id;
        std::cerr << "\n";
        return 1;
    }
    try {
        std::cout << PackStore(words[2]).shipped(brandOf(words[1])).string() << "\n";
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
