#pragma once
#include "SavedType.h"

#include <algorithm>
#include <stdexcept>
#include <vector>

// A map of a few dozen entries, walked in the order it was filled. Looking through them is quicker than hashing, and so is
// making, copying and reading one. It is kept as any map is.
template <class Key, class Value> class SmallMap {
public:
    using value_type = std::pair<Key, Value>;

    auto begin() const { return entries.begin(); }
    auto end() const { return entries.end(); }
    std::size_t size() const { return entries.size(); }
    bool empty() const { return entries.empty(); }
    const std::vector<value_type>& values_container() const { return entries; }

    auto find(const Key& key) const { return std::ranges::find(entries, key, &value_type::first); }
    bool contains(const Key& key) const { return find(key) != end(); }
    const Value& at(const Key& key) const {
        const auto found = find(key);
        if (found == end()) throw std::out_of_range("no entry under this key");
        return found->second;
    }

    Value& AtPlace(std::size_t place) { return entries[place].second; }
    // For who knows that there is none under this key yet.
    Value& Add(const Key& key, Value value) { return entries.emplace_back(key, std::move(value)).second; }
    void Reserve(std::size_t size) { entries.reserve(size); }

private:
    friend SavedTypeOf<SmallMap>;
    std::vector<value_type> entries;
};

template <class Key, class Value> struct SavedTypeOf<SmallMap<Key, Value>> {
    using Map = SmallMap<Key, Value>;
    using List = SavedTypeOf<std::vector<std::pair<Key, Value>>>;
    static SavedType::Items Items(const void* map) { return List::Items(&static_cast<const Map*>(map)->entries); }
    static void Fill(void* map, std::size_t count, const SavedType::Fill& fill) { List::Fill(&static_cast<Map*>(map)->entries, count, fill); }
    static constexpr SavedType Describe() {
        return {.kind = SavedType::Map, .size = sizeof(Map), .item = &savedType<std::pair<Key, Value>>, .items = Items, .fill = Fill};
    }
};
