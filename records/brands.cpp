/*
 * Collects the brands named in brands.list, which is included twice: once to declare each record,
 * and once to copy it into a list with its id and skins.
 */
#include <algorithm>
#include <vector>

#include "records/Brand.h"
#include "records/skins/BrandSkins.h"

#define EACH(id) extern const Brand id##Brand;
#include "records/skins/brands.list"
#undef EACH

std::string Brand::title() const {
    // The id must start with a small letter from a to z.
    std::string word(id.substr(0, id.find('_')));
    word[0] = char(word[0] - 'a' + 'A');
    return word;
}

std::string_view Brand::loginSuffixAt(std::string_view tier) const {
    return tier == "live" ? loginSuffix : tier == "staging" ? stagingLoginSuffix : "";
}

std::span<const Brand> brands() {
    static const auto all = [] {
        std::vector<Brand> list;
        const auto add = [&](std::string_view id, Brand brand) {
            brand.id = id;
            brand.skins = skinsOf(id);
            list.push_back(brand);
        };
#define EACH(id) add(#id, id##Brand);
#include "records/skins/brands.list"
#undef EACH
        return list;
    }();
    return all;
}

const Brand& brandOf(std::string_view id) {
    const auto row = std::ranges::find(brands(), id, &Brand::id);
    // An unknown id gets pellory, which must therefore be in the list, or this would call itself
    // without end.
    return row == brands().end() ? brandOf("pellory") : *row;
}
